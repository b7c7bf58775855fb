/**
 * npx tsx tools/sound/hear.ts [part of a path …]
 *
 * Lets a speech recogniser listen to the finished voices, the worst first. It knows each sentence, but at every word it has to
 * choose between the right one and all that differ by a single sound, so that nothing but the voice can help.
 * It has heard grown-ups only: a child's voice is first brought down to their size.
 */
import { execFile } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { treat } from './finish/channels.ts';
import { decode } from './finish/examine.ts';
import { listenerFolder, need, toHear } from './packages.ts';
import { fileOf, sounds } from './sounds.ts';
import { named } from './speakers.ts';
import { isPause, read } from './voice/read.ts';
import { split } from './voice/sentences.ts';

/** What each sound may be taken for; '' is not heard at all. */
const alike: Record<string, string> = {
  p: 'b t k hh f ', b: 'p d g v m ', t: 'p k s ', d: 'b g n ', k: 'g t p hh ', g: 'k d b ', m: 'n b ', n: 'm ng ', ng: 'n', f: 'th p s ', v: 'b f ', th: 'f t s', dh: 'd v ',
  s: 'sh th f ', z: 'dh', sh: 's ch', ch: 'jh sh t', jh: 'ch d y', l: 'w r n ', r: 'w l ', w: 'r l v ', y: 'l jh ', hh: 'k p ',
  iy: 'ih ey', ih: 'iy', eh: 'ae ey', ae: 'eh aa', aa: 'ae ow', ao: 'ow', ow: 'aa uw', uw: 'iy ow', ey: 'eh ay iy', ay: 'aa ey oy', aw: 'ae aa ow', oy: 'ow ay', er: 'ow',
};

/** A way to hear a word; `slip` tells what was taken for what, and is empty for the right way. */
interface Way { name: string; sounds: readonly string[]; slip: string }
interface Word { word: string; ways: readonly Way[] }
interface Spoken { path: string; who: string; words: readonly Word[] }

/** A word as it is said, then all the ways to mishear one of its sounds. */
function waysToHear(word: readonly string[]): Way[] {
  const way = (sounds: readonly string[], slip = '') => ({ name: sounds.join('_'), sounds, slip });
  const mistaken = word.flatMap((meant, i) => (alike[meant]?.split(' ') ?? []).map((heard) =>
    way([...word.slice(0, i), heard, ...word.slice(i + 1)].filter(Boolean), `${meant}→${heard || '-'}`)));
  return [way(word), ...mistaken.filter(({ sounds }) => sounds.length)];
}

function wordsOf(text: string): Word[] {
  const sentences = split(text);
  return read(sentences).flatMap((sounds, s) => sentences[s]!.split(/\s+/).map((word, w) => {
    const spoken = sounds.filter((sound) => sound.word === w && !isPause(sound)).map(({ name }) => (name === 'ax' ? 'ah' : name));
    return { word, ways: waysToHear(spoken) };
  }));
}

/** The recording as the recogniser wants it. */
function grownUp({ path, who }: Spoken): Int16Array {
  const { sides, rate } = decode(fileOf(path)), { size } = named(who.split('+')[0]!).body;
  const smaller = size > 1 ? `speed ${(0.94 / size).toFixed(3)} tempo -s ${(size / 0.94).toFixed(3)}` : '';
  const [voice] = treat(sides, rate, `${smaller} gain -n -3 pad 0.3 0.3`, { sides: 1, rate: 16000 });
  return Int16Array.from(voice!, (x) => x * 32767);
}

/** Word after word, each in any of its ways. */
function grammar({ words }: Spoken): string {
  const steps = words.flatMap(({ ways }, at) => ways.map(({ name }) => `TRANSITION ${at} ${at + 1} ${1 / ways.length} ${name}`));
  return ['FSG_BEGIN', `NUM_STATES ${words.length + 1}`, 'START_STATE 0', `FINAL_STATE ${words.length}`, ...steps, 'FSG_END', ''].join('\n');
}

/** The names of the ways that the recogniser has heard, for each recording. */
async function recognise(spoken: readonly Spoken[]): Promise<string[][]> {
  const folder = mkdtempSync(join(tmpdir(), 'hear-')), file = (name: string) => join(folder, name);
  try {
    const ways = spoken.flatMap(({ words }) => words.flatMap((word) => word.ways));
    const dictionary = new Set(ways.map(({ name, sounds }) => `${name} ${sounds.join(' ').toUpperCase()}\n`));
    writeFileSync(file('words.dict'), [...dictionary].join(''));
    for (const [n, one] of spoken.entries()) {
      writeFileSync(file(`${n}.raw`), grownUp(one));
      writeFileSync(file(`${n}.fsg`), grammar(one));
    }
    const share = Math.ceil(spoken.length / availableParallelism()), starts = spoken.flatMap((_, n) => (n % share ? [] : [n]));
    const lines = (await Promise.all(starts.map(async (from) => {
      writeFileSync(file(`list${from}`), spoken.map((_, n) => `${n}\n`).slice(from, from + share).join(''));
      await promisify(execFile)('pocketsphinx_batch', [
        ['-hmm', join(listenerFolder, 'en-us'), '-dict', file('words.dict'), '-cepdir', folder, '-cepext', '.raw', '-adcin', 'yes', '-cmn', 'batch', '-logfn', '/dev/null'],
        ['-ctl', file(`list${from}`), '-fsgctl', file(`list${from}`), '-fsgdir', folder, '-fsgext', '.fsg', '-hyp', file(`heard${from}`)],
      ].flat());
      return readFileSync(file(`heard${from}`), 'utf8').trim().split('\n');
    }))).flat();
    return lines.map((line) => line.replace(/ ?\(\S+ -?\d+\)$/, '').split(' ').map((name) => name.replace(/\(\d\)$/, '')));
  } finally {
    rmSync(folder, { recursive: true });
  }
}

need(toHear);
const parts = process.argv.slice(2), isWanted = (path: string) => !parts.length || parts.some((part) => path.includes(part));
const spoken = sounds.flatMap(({ path, who, says }) => (who && says && isWanted(path) ? [{ path, who, words: wordsOf(says) }] : []));
const heard = await recognise(spoken), slips: string[] = [];
const results = spoken.map(({ path, words }, n) => {
  const wrong = words.flatMap(({ word, ways }, w) => {
    const { slip } = ways.find(({ name }) => name === heard[n]![w]) ?? { slip: '?' };
    if (slip) slips.push(slip);
    return slip ? [`${word} ${slip}`] : [];
  });
  return { share: wrong.length / words.length, line: `${words.length - wrong.length}/${words.length} ${path}: ${wrong.join(', ')}` };
});
for (const { line } of results.sort((a, b) => b.share - a.share)) console.log(line);

const times = new Map<string, number>();
for (const slip of slips) times.set(slip, (times.get(slip) ?? 0) + 1);
console.log([...times].sort((a, b) => b[1] - a[1]).slice(0, 40).map((pair) => pair.join(' ')).join(', '));
const all = spoken.reduce((sum, { words }) => sum + words.length, 0), right = all - slips.length;
console.log(`${right} of ${all} words: ${((100 * right) / all).toFixed(1)} %`);
