/** The children's band plays under their song: guitar, violin, drum, saxophone and keytar, with a low string. */
import { keyName, notes, triad } from './notes.ts';
import type { Part } from './play.ts';
import type { Line, Song } from './song.ts';

const beats = [0, 1, 2, 3, 4, 5, 6, 7]; // of a line
type Chord = ReturnType<typeof triad>;

/** The note's nearest place from `low` upwards. */
const within = (note: number, low: number) => low + ((((note - low) % 12) + 12) % 12);
const name = (note: number, low: number) => keyName(within(note, low));

/** The chord on a beat; a long sung note that belongs to the next one brings it early. */
function chordOn(line: Line, beat: number): Chord {
  const row = line.chords.split(' ').map(triad), now = Math.floor((beat / beats.length) * row.length), chord = row[now]!, next = row[now + 1];
  const sung = notes(line.notes).find((note) => note.at <= beat && note.at + note.beats > beat && note.beats > 1);
  const holds = (chord: Chord) => chord.some((note) => (note - sung!.keys[0]!) % 12 === 0);
  return sung && next && !holds(chord) && holds(next) ? next : chord;
}

export function band({ lines }: Song): Part[] {
  const lead = lines[0]!.at;
  const part = (each: (chord: Chord, beat: number, full: boolean, end: boolean) => string) => `-/${lead} ${lines.map((line, n) => {
    const last = n === lines.length - 1, full = line.who.length > 1 || last;
    const rests = last || line.fill?.includes('softly') ? 6 : line.fill?.includes('stops') ? 5 : beats.length;
    return beats.map((beat) => (beat >= rests ? '-' : each(chordOn(line, beat), beat, full, last && beat === 5))).join(' ');
  }).join(' | ')}`;
  const strum = (chord: Chord) => [name(chord[0], 48), ...chord.map((note) => name(note, 55))].join('+');
  return [
    { instrument: 'steel guitar', volume: 86, pan: -0.4, notes: part((chord, beat, _, end) => (beat % 2 && !end ? `${strum(chord)}/.5 ${strum(chord)}/.5` : `!${strum(chord)}`)) },
    { instrument: 'bass', volume: 96, notes: part((chord, beat) => name(chord[beat % 2 ? 2 : 0], 33)) },
    { instrument: 'violin', volume: 70, pan: 0.5, notes: part((chord, _, full) => (full ? `-/.5 ${name(chord[1], 67)}+${name(chord[2], 67)}/.5` : '-')) },
    { instrument: 'saxophone', volume: 74, pan: -0.15, notes: part((chord, beat, full) => (full && beat === 7 ? `${name(chord[2], 55)}/.5 ${name(chord[0], 60)}/.5` : '-')) },
    { instrument: 'keytar', volume: 34, pan: 0.25, notes: part((chord, beat, full) => (full ? `${name(chord[beat % 3]!, 72)}/.5 ${name(chord[(beat + 1) % 3]!, 72)}/.5` : '-')) },
    { instrument: 'drums', volume: 82, notes: part((_, beat, full, end) => (end ? '!crash+kick' : beat % 2 ? '!snare/.5 hat/.5' : full ? '!kick/.5 kick/.5' : 'kick/.5 hat/.5')).replace('-', '!snare') },
  ];
}
