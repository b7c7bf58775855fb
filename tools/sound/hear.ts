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
import { read } from './voice/read.ts';
import { split } from './voice/sentences.ts';

/** What each sound may be taken for; '' is not heard at all. */
const alike: Record<string, string> = {
  p: 'b t k hh f ', b: 'p d g v m ', t: 'p k s ', d: 'b g n ', k: 'g t p hh ', g: 'k d b ', m: 'n b ', n: 'm ng ', ng: 'n', f: 'th p s ', v: 'b f ', th: 'f t s', dh: 'd v ',
  s: 'sh th f ', z: 'dh', sh: 's ch', ch: 'jh sh t', jh: 'ch d y', l: 'w r n ', r: 'w l ', w: 'r l v ', y: 'l jh ', hh: 'k p ',
  iy: 'ih ey', ih: 'iy', eh: 'ae ey', ae: 'eh aa', aa: 'ae ow', ao: 'ow', ow: 'aa uw', uw: 'iy ow', ey: 'eh ay iy', ay: 'aa ey oy', aw: 'ae aa ow', oy: 'ow ay', er: 'ow',
};

export interface Spoken { file: string; who: string; says: string }
interface Slip { word: string; meant: string; heard: string }
interface Heard extends Spoken { words: number; slips: Slip[] }

/** A word's sounds, then all the ways to mishear one of them. */
function variants(word: readonly string[]) {
  const mistaken = word.flatMap((meant, i) => (alike[meant]?.split(' ') ?? []).map((heard) => (
    { meant, heard, sounds: [...word.slice(0, i), heard, ...word.slice(i + 1)].filter(Boolean) }
  )));
  return [{ meant: '', heard: '', sounds: word }, ...mistaken.filter(({ sounds }) => sounds.length)];
}

export async function hear(spoken: readonly Spoken[]): Promise<Heard[]> {
  const folder = mkdtempSync(join(tmpdir(), 'hear-')), file = (name: string) => join(folder, name), dictionary = new Set<string>();
  try {
    const texts = spoken.map(({ file: path, who, says }, n) => {
      const { sides, rate } = decode(path), { size } = named(who.split('+')[0]!).body;
      const grown = size > 1 ? `speed ${(0.94 / size).toFixed(3)} tempo -s ${(size / 0.94).toFixed(3)}` : '';
      const [voice] = treat(sides, rate, `${grown} gain -n -3 pad 0.3 0.3`, { sides: 1, rate: 16000 });
      writeFileSync(file(`${n}.raw`), Int16Array.from(voice!, (x) => x * 32767));

      const sentences = split(says), words = read(sentences).flatMap((sounds, s) => sentences[s]!.split(/\s+/).map((word, w) => ({
        word, ways: variants(sounds.filter((sound) => sound.word === w && sound.name !== 'pau').map(({ name }) => (name === 'ax' ? 'ah' : name))),
      })));
      const name = (sounds: readonly string[]) => sounds.join('_');
      for (const { ways } of words) for (const { sounds } of ways) dictionary.add(`${name(sounds)} ${sounds.join(' ').toUpperCase()}`);
      const steps = words.flatMap(({ ways }, at) => ways.map(({ sounds }) => `TRANSITION ${at} ${at + 1} ${1 / ways.length} ${name(sounds)}`));
      writeFileSync(file(`${n}.fsg`), [`FSG_BEGIN ${n}`, `NUM_STATES ${words.length + 1}`, 'START_STATE 0', `FINAL_STATE ${words.length}`, ...steps, 'FSG_END', ''].join('\n'));
      return words;
    });
    writeFileSync(file('words.dict'), `${[...dictionary].join('\n')}\n`);

    const share = Math.ceil(spoken.length / availableParallelism()), starts = spoken.flatMap((_, n) => (n % share ? [] : [n]));
    const lines = (await Promise.all(starts.map(async (from) => {
      writeFileSync(file(`list${from}`), spoken.map((_, n) => `${n}\n`).slice(from, from + share).join(''));
      await promisify(execFile)('pocketsphinx_batch', [
        ['-hmm', join(listenerFolder, 'en-us'), '-dict', file('words.dict'), '-cepdir', folder, '-cepext', '.raw', '-adcin', 'yes', '-cmn', 'batch', '-logfn', '/dev/null'],
        ['-ctl', file(`list${from}`), '-fsgctl', file(`list${from}`), '-fsgdir', folder, '-fsgext', '.fsg', '-hyp', file(`heard${from}`)],
      ].flat());
      return readFileSync(file(`heard${from}`), 'utf8').trim().split('\n');
    }))).flat();
    return spoken.map((one, n) => {
      const said = lines[n]!.replace(/ ?\(\S+ -?\d+\)$/, '').split(' ');
      const slips = texts[n]!.flatMap(({ word, ways }, w) => {
        const way = ways.find(({ sounds }) => sounds.join('_') === said[w]?.replace(/\(\d\)$/, ''));
        return way === ways[0] ? [] : [{ word, meant: way?.meant ?? '?', heard: way?.heard ?? '?' }];
      });
      return { ...one, words: texts[n]!.length, slips };
    });
  } finally {
    rmSync(folder, { recursive: true });
  }
}

if (process.argv[1]?.endsWith('hear.ts')) {
  need(toHear);
  const wanted = process.argv.slice(2);
  const spoken = sounds.flatMap(({ path, who, says }) => (who && says && (!wanted.length || wanted.some((part) => path.includes(part))) ? [{ file: fileOf(path), who, says }] : []));
  const heard = (await hear(spoken)).sort((a, b) => b.slips.length / b.words - a.slips.length / a.words);
  for (const { file, words, slips } of heard) console.log(`${words - slips.length}/${words} ${file.split('/src/')[1]}: ${slips.map(({ word, meant, heard }) => `${word} ${meant}→${heard || '-'}`).join(', ')}`);
  const all = heard.flatMap(({ slips }) => slips), words = heard.reduce((sum, one) => sum + one.words, 0);
  const count = new Map<string, number>();
  for (const { meant, heard } of all) count.set(`${meant}→${heard || '-'}`, (count.get(`${meant}→${heard || '-'}`) ?? 0) + 1);
  console.log([...count].sort((a, b) => b[1] - a[1]).slice(0, 40).map(([slip, times]) => `${slip} ${times}`).join(', '));
  console.log(`${words - all.length} of ${words} words: ${((100 * (words - all.length)) / words).toFixed(1)} %`);
}
