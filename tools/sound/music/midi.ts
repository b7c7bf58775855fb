/** Writes a tune as a MIDI file. */
import { notes } from './notes.ts';
import type { Part } from './play.ts';

const instruments = {
  glockenspiel: 9, 'music box': 10, marimba: 12, xylophone: 13, ukulele: 24, 'steel guitar': 25, 'bass guitar': 33, bass: 32, violin: 40, pizzicato: 45,
  harp: 46, trumpet: 56, brass: 61, saxophone: 65, bassoon: 70, recorder: 74, keytar: 80, pad: 89,
};
export type Instrument = keyof typeof instruments | 'drums';

/**
 * `at` counts ticks from the start of the tune; `track` turns it into the distance from the event
 * before.
 */
type Event = readonly [at: number, status: number, ...data: number[]];
const ticks = 480; // in a beat
const drumChannel = 9;
const [noteOff, noteOn, control, program] = [0x80, 0x90, 0xb0, 0xc0] as const;

export function midi(bpm: number, parts: readonly Part[]) {
  // Microseconds for a beat, in three bytes: 120 bpm give 500000, written 7, 161, 32.
  const beat = Math.round(60e6 / bpm), tempo = track([[0, 0xff, 0x51, 3, beat >> 16, (beat >> 8) & 255, beat & 255]]);
  const pitched = parts.filter(({ instrument }) => instrument !== 'drums'), free = Array.from({ length: 16 }, (_, channel) => channel).filter((channel) => channel !== drumChannel);
  if (pitched.length > free.length) throw new Error(`a band has at most ${free.length} parts and its drums`);
  // Each pitched part has a channel of its own. Drum parts are not in `pitched`, so index -1 finds
  // nothing and they share one channel, where the last volume and pan set at the start hold for
  // all of them.
  const tracks = parts.map((part) => track(events(part, free[pitched.indexOf(part)] ?? drumChannel)));
  const head = Buffer.from([0, 0, 0, 6, 0, 1, 0, tracks.length + 1, ticks >> 8, ticks & 255]);
  return Buffer.concat([Buffer.from('MThd'), head, tempo, ...tracks]);
}

function events({ instrument, notes: text, volume = 90, pan = 0, short = 0.95 }: Part, channel: number): Event[] {
  const room = 91, set: Event[] = [[0, control | channel, 7, volume], [0, control | channel, 10, Math.round(64 + pan * 63)], [0, control | channel, room, 40]];
  if (instrument !== 'drums') set.push([0, program | channel, instruments[instrument]]);
  return [...set, ...notes(text).flatMap(({ at, beats, keys, strong }, n) => keys.flatMap((key, i): Event[] => {
    // `human` runs from -2 to 2 and depends only on the places of note and key, so the same tune
    // gives the same bytes.
    const start = Math.round(at * ticks) + i * 4, human = ((n * 7 + i * 3) % 5) - 2; // a chord is strummed, and no touch is quite like the last
    // However short the note, 20 ticks pass before it ends. The keys of a chord start one by one
    // but otherwise end together.
    return [
      [start, noteOn | channel, key, (strong ? 112 : 92) + human * 2],
      [Math.max(start + 20, Math.round((at + beats * short) * ticks)), noteOff | channel, key, 0],
    ];
  }))];
}

function track(events: readonly Event[]) {
  // On the same tick, endings and settings go before beginnings. Otherwise the end of one note
  // would cut off the next on the same key.
  const starts = ([, status]: Event) => Number((status & 0xf0) === noteOn), sorted = [...events].sort((a, b) => a[0] - b[0] || starts(a) - starts(b));
  const body = sorted.flatMap(([at, ...message], n) => [...waiting(at - (sorted[n - 1]?.[0] ?? 0)), ...message]), end = [0, 0xff, 0x2f, 0];
  const size = Buffer.alloc(4);
  // The length counts the end mark too, but not the eight bytes before the body.
  size.writeUInt32BE(body.length + end.length);
  return Buffer.concat([Buffer.from('MTrk'), size, Buffer.from([...body, ...end])]);
}

/** A length of time in groups of seven bits, all but the last one marked. */
const waiting = (time: number): number[] => [...(time > 127 ? waiting(time >> 7).map((group) => group | 128) : []), time & 127];
