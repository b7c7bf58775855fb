/**
 * Notes from plain text. A note is `C4`, `F#4` or `Bb3`, a chord `C4+E4+G4`, a rest `-`; `/2` gives its beats (1 if left out);
 * `|` is only for the eye. `!` before a note makes it stronger. Drums are named by what is struck.
 */
export interface Note { at: number; beats: number; keys: number[]; strong: boolean }

const drums: Record<string, number> = { boom: 35, kick: 36, rim: 37, snare: 38, clap: 39, hat: 42, crash: 49, tambourine: 54, shaker: 70, block: 76, triangle: 81 };
const names = ['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'];

function key(name: string) {
  const [, letter, sign, octave] = name.match(/^([A-G])([#b]?)(\d)$/) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  return names.indexOf(letter) + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) + 1);
}
export const pitchOf = (key: number) => 440 * 2 ** ((key - 69) / 12);
export const keyName = (key: number) => `${names[key % 12]}${Math.floor(key / 12) - 1}`;

/** The notes of a major or minor chord: "Am". */
export function triad(chord: string) {
  const root = names.indexOf(chord.replace('m', ''));
  return [root, root + (chord.endsWith('m') ? 3 : 4), root + 7] as const;
}

export function notes(text: string): Note[] {
  let at = 0;
  return text.split(/[\s|]+/).filter(Boolean).flatMap((word) => {
    const [, mark, chord, length] = word.match(/^(!?)([^/]+)(?:\/([\d.]+))?$/)!, beats = Number(length ?? 1);
    at += beats;
    return chord === '-' ? [] : [{ at: at - beats, beats, keys: chord!.split('+').map((name) => drums[name] ?? key(name)), strong: mark === '!' }];
  });
}
