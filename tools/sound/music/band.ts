/** The children's band plays under their song: guitar, violin, drum, saxophone and keytar, with a low string. More of them join in from line to line. */
import type { Instrument } from './midi.ts';
import { keyName, notes, triad } from './notes.ts';
import type { Part } from './play.ts';
import type { Line, Song } from './song.ts';

type Chord = ReturnType<typeof triad>;

/** How many play in each line: a verse, the refrain, one line as if on tiptoe, and up to the end. */
export const crowd = [1, 2, 3, 2, 4, 5, 1, 2, 4, 5, 6];

/**
 * What each one plays in two bars, an eighth for each sign: `1`, `3` and `5` are notes of the chord, `8` the first one higher up,
 * `x` all of them or a stroke, `X` a strong one, `.` nothing. It is there from the one crowd to the other.
 */
interface Riff { instrument: Instrument; from: number; to?: number; plays: string; struck?: string; low?: number; volume: number; pan?: number; short?: number }
const riffs: readonly Riff[] = [
  { instrument: 'bass guitar', from: 1, to: 3, low: 33, volume: 104, short: 0.8, plays: '1..15.5.1..15.35' },
  { instrument: 'bass guitar', from: 4, low: 33, volume: 104, short: 0.7, plays: '1818581818185835' },
  { instrument: 'steel guitar', from: 1, low: 52, volume: 76, pan: -0.4, short: 0.6, plays: '.x.x.x.x.x.x.x.x' },
  { instrument: 'ukulele', from: 3, low: 60, volume: 62, pan: 0.4, short: 0.5, plays: 'X.xxX.xxX.xxX.xx' },
  { instrument: 'saxophone', from: 4, low: 57, volume: 84, pan: -0.2, short: 0.6, plays: '..............58' },
  { instrument: 'violin', from: 4, low: 64, volume: 96, pan: 0.5, short: 0.6, plays: '..............35' },
  { instrument: 'keytar', from: 5, low: 69, volume: 44, pan: 0.25, short: 0.5, plays: '1358531813585318' },
  { instrument: 'drums', from: 1, to: 3, struck: 'boom+kick', volume: 122, plays: 'X...X.x.X...X.x.' },
  { instrument: 'drums', from: 4, struck: 'boom+kick', volume: 122, plays: 'X.X.X.X.X.X.X.Xx' },
  { instrument: 'drums', from: 1, struck: 'clap', volume: 122, plays: '..x...x...x...x.' },
  { instrument: 'drums', from: 3, struck: 'snare', volume: 122, plays: '..x...x...x...xx' },
  { instrument: 'drums', from: 1, struck: 'shaker', volume: 122, plays: 'xxxxxxxxxxxxxxxx' },
  { instrument: 'drums', from: 4, struck: 'tambourine', volume: 122, plays: '..x...x...x..xx.' },
];

/** The chord on an eighth; a long sung note that belongs to the next one brings it early. */
function chordOn(line: Line, eighth: number): Chord {
  const row = line.chords.split(' ').map(triad), now = Math.floor((eighth / 16) * row.length), chord = row[now]!, next = row[now + 1], beat = eighth / 2;
  const sung = notes(line.notes).find((note) => note.at <= beat && note.at + note.beats > beat && note.beats > 1);
  const holds = (chord: Chord) => chord.some((note) => (note - sung!.keys[0]!) % 12 === 0);
  return sung && next && !holds(chord) && holds(next) ? next : chord;
}

/** The note's nearest place from `low` upwards. */
const name = (note: number, low: number) => keyName(low + ((((note - low) % 12) + 12) % 12));

function key(sign: string, [first, third, fifth]: Chord, { struck, low = 48 }: Riff) {
  if (sign === '.') return '-';
  if (struck) return struck;
  if (sign === '8') return keyName(low + 12 + ((((first - low) % 12) + 12) % 12));
  return { 1: name(first, low), 3: name(third, low), 5: name(fifth, low) }[sign] ?? [first, third, fifth].map((note) => name(note, low)).join('+');
}

export function band({ lines }: Song): Part[] {
  const playing = riffs.map((riff): Part => ({
    ...riff,
    notes: `-/${lines[0]!.at} ${lines.map((line, n) => {
      const ends = n === lines.length - 1 ? 10 : line.fill?.includes('softly') ? 12 : line.fill?.includes('stops') ? 10 : 16, isThere = crowd[n]! >= riff.from && crowd[n]! <= (riff.to ?? 9);
      return Array.from(riff.plays, (sign, eighth) => `${sign === 'X' ? '!' : ''}${isThere && eighth < ends ? key(sign, chordOn(line, eighth), riff) : '-'}/.5`.replace('!-', '-')).join(' ');
    }).join(' | ')}`,
  }));
  return [...playing, ...lines.flatMap((line, n) => turns(line, lines[n + 1]))];
}

/** Drums lead from a silence into the refrain, and at the end all of them play one long chord and a short one. */
function turns({ at, fill }: Line, next?: Line): Part[] {
  const drums = { instrument: 'drums', volume: 122 } as const;
  if (!next) {
    return [
      { ...drums, notes: `-/${at + 5} crash+kick/2 !crash+kick+snare+clap` },
      { instrument: 'steel guitar', volume: 108, pan: -0.4, notes: `-/${at + 5} A2+E3+A3+C#4+E4+A4/2 !A2+E3+A3+C#4+E4+A4` },
      { instrument: 'bass guitar', volume: 112, notes: `-/${at + 5} A1/2 !A1+A2` },
      { instrument: 'saxophone', volume: 100, pan: -0.2, notes: `-/${at + 5} C#4/2 !C#4+E4+A4` },
      { instrument: 'violin', volume: 96, pan: 0.5, notes: `-/${at + 5} E4+C#5/2 !A4+C#5+E5+A5` },
    ];
  }
  return fill?.includes('softly') ? [{ ...drums, notes: `-/${at + 7} snare/.25 snare/.25 !snare/.5 !crash` }] : [];
}
