/** What is heard: every page finds its sounds, and each file says the words that the manuscript has now. */
import assert from 'node:assert/strict';
import { readdirSync, statSync } from 'node:fs';
import { test } from 'node:test';
import { book } from '../src/book.ts';
import { built } from '../tools/built.ts';
import { kinds } from '../tools/sound/finish/mp3.ts';
import made from '../tools/sound/made.json';
import { mark } from '../tools/sound/mark.ts';
import { fileOf, sounds } from '../tools/sound/sounds.ts';

test('the files are those that the pages ask for', () => {
  const asked = book.flatMap(({ folder, sounds }) => sounds.map((id) => `${folder}/sounds/${id}.mp3`));
  const told = sounds.map(({ path }) => path);
  // Paths under audio/ are left out because the book does not list them; the comparison with the
  // files below includes them. Duplicates count, too: a sound listed twice fails.
  assert.deepEqual(told.filter((path) => !path.startsWith('audio/')).sort(), asked.sort());

  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.mp3'));
  assert.deepEqual(files.map((file) => file.replace(/^pages\//, '')).sort(), told.toSorted());
});

test('the host knows how long every page is read aloud, neither in haste nor cut short', () => {
  for (const [page, seconds] of Object.entries(built().seconds)) {
    // A page m/0 is looked up as audio/m/Page0/narration.mp3. The tail is taken off first, so that
    // silence at the end does not make the reader seem slow: 100 characters in 12 s with a tail of
    // 2 s make 10 a second.
    const told = sounds.find(({ path }) => path === `audio/${page.replace('/', '/Page')}/narration.mp3`), pace = told && told.says!.length / (seconds - (told.tail ?? 0));
    // Without a narration there is no pace, and then the page must be given no seconds either.
    assert.ok(pace ? pace > 7 && pace < 15 : !seconds, `${page}: ${pace} letters a second`);
  }
});

test('every sound fits its time and says its present words', () => {
  let bytes = 0;
  for (const row of sounds) {
    // The length follows from size and bit rate: 160000 bytes at 64 kilobits a second last 20 s.
    const { size } = statSync(fileOf(row.path)), seconds = (size * 8) / 1000 / kinds[row.kind].bits;
    assert.ok(seconds > 0.1 && seconds < row.seconds + 0.2, `${row.path} lasts ${seconds} of ${row.seconds} s`);
    assert.equal((made as Record<string, string>)[row.path], mark(row), `${row.path} is out of date: npm run sounds`);
    bytes += size;
  }
  assert.ok(bytes < 20e6, `${bytes} bytes of sound`);
});
