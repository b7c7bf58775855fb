/** Pelko's book turns a page at every tap. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Page0 } from '../src/pages/ModuleStory1b/library.ts';
import { Actor, turnClock } from '../src/stage/index.ts';
import { listen } from './rehearsal.ts';

test('every page has its sound; the host hears of the last one before the pet barks, and only once', () => {
  const heard = listen(), page = new Actor(Page0), book = page.find('bookInstance');
  page.tick();
  for (let tap = 1; tap <= 7; tap++) {
    book.whenTapped?.();
    page.tick();
    assert.equal(book.frame, tap % 4);
  }
  // The pattern shortens sound files to their names and leaves messages to the host as they are,
  // so one list shows the order of both. The third tap gives NEXT, then Bark2; the seventh comes
  // to the same page and only barks.
  assert.deepEqual(heard.map((sound) => /Page0\/sound(\w+)\.mp3$/.exec(sound)?.[1] ?? sound), ['Ship', 'House', 'NEXT', 'Bark2', 'Planet', 'Ship', 'House', 'Bark2']);
});

// Here no tick passes between the taps, unlike above; a wash of 0 after two seconds means that
// nothing pulses.
test('whoever has leafed quickly through the book is not invited any more', () => {
  listen();
  const page = new Actor(Page0), book = page.find('bookInstance');
  page.tick();
  for (let tap = 1; tap <= 3; tap++) book.whenTapped?.();
  turnClock(2000);
  assert.equal(book.wash, 0);
});
