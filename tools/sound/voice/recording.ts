/**
 * What a recorded speaker was found to do with each sound of speech, in its neighbourhood: how long it lasts, how the mouth
 * is shaped (a mel cepstrum) and how high the voice is. Reads the open `.htsvoice` form.
 */
import { readFileSync } from 'node:fs';
import { voiceFile } from '../packages.ts';

/** Every sound of speech goes through five states, one after the other. */
export const states = 5;

/** Values with how far each tends to vary; `voicing` tells whether there is a pitch at all. */
export interface Density { mean: Float64Array; variance: Float64Array; voicing: number }
export interface Stream { width: number; at(state: number, label: string): Density; spread: Density }

export const recording = (() => {
  let read: ReturnType<typeof load> | undefined;
  return () => (read ??= load(voiceFile));
})();

function load(path: string) {
  const file = readFileSync(path), start = file.indexOf('[DATA]\n') + 7, head = file.toString('latin1', 0, start);
  const value = (key: string) => head.split(`\n${key}:`)[1]!.split('\n')[0]!;
  const part = (key: string) => {
    const [from, to] = value(key).split(',')[0]!.split('-').map(Number) as [number, number];
    return file.subarray(start + from, start + to + 1);
  };
  const stream = (name: string, width: number, voiced: boolean): Stream => {
    const trees = readTrees(part(`STREAM_TREE[${name}]`)), densities = readDensities(part(`STREAM_PDF[${name}]`), states, width * 3, voiced);
    return { width, at: (state, label) => densities[state]![trees[state]!(label)]!, spread: readDensities(part(`GV_PDF[${name}]`), 1, width, false)[0]![0]! };
  };
  const [lengths] = readDensities(part('DURATION_PDF'), 1, states, false), [lengthTree] = readTrees(part('DURATION_TREE'));
  return {
    rate: Number(value('SAMPLING_FREQUENCY')),
    hop: Number(value('FRAME_PERIOD')), // samples in a frame
    warp: Number(value('OPTION[MCP]').split('=')[1]),
    length: (label: string) => lengths![lengthTree!(label)]!, // of the five states, in frames
    shape: stream('MCP', Number(value('VECTOR_LENGTH[MCP]')), false),
    pitch: stream('LF0', 1, true),
  };
}
export type Recording = ReturnType<typeof load>;

function readDensities(bytes: Buffer, trees: number, width: number, voiced: boolean) {
  let at = trees * 4;
  const numbers = (length: number) => Float64Array.from({ length }, () => bytes.readFloatLE((at += 4) - 4));
  return Array.from({ length: trees }, (_, tree) =>
    Array.from({ length: bytes.readUInt32LE(tree * 4) }, (): Density => ({ mean: numbers(width), variance: numbers(width), voicing: voiced ? numbers(1)[0]! : 1 })));
}

interface Question { ask?: RegExp; no: string; yes: string }

/** Decision trees: questions about a label lead to the number of a density. */
function readTrees(bytes: Buffer) {
  const questions = new Map<string, RegExp>(), trees: Map<string, Question>[] = [];
  for (const line of bytes.toString('latin1').split('\n')) {
    const [first = '', name = '', no = '', yes = ''] = line.trim().split(/\s+/);
    if (first === 'QS') questions.set(name, pattern(line.slice(line.indexOf('{') + 1, line.lastIndexOf('}'))));
    else if (first.startsWith('{*}')) trees.push(new Map());
    else if (yes) trees.at(-1)!.set(first, { ask: questions.get(name)!, no, yes });
    else if (first.startsWith('"')) trees.at(-1)!.set('0', { no: first, yes: first });
  }
  return trees.map((nodes) => (label: string) => {
    let at = '0';
    while (!at.startsWith('"')) {
      const { ask, yes, no } = nodes.get(at)!;
      at = ask?.test(label) ? yes : no;
    }
    return Number(at.match(/(\d+)"$/)![1]) - 1;
  });
}

/** `"*-p+*","*-b+*"`: any of these, where * is anything and ? one letter. */
const pattern = (list: string) => new RegExp(list.split(',').map((quoted) =>
  `^${quoted.trim().slice(1, -1).replace(/[\\^$+.()|[\]{}]/g, '\\$&').replace(/\*/g, '.*').replace(/\?/g, '.')}$`).join('|'));
