/** The children sing over their band. */
import { rate, type Samples, treat } from '../finish/channels.ts';
import { loudness } from '../finish/loudness.ts';
import { bite } from '../effects/pieces.ts';
import { mix, type Part } from '../effects/synth.ts';
import type { Name } from '../speakers.ts';
import { breatheIn } from '../voice/breaths.ts';
import { rate as voiceRate } from '../voice/network.ts';
import { sing } from '../voice/sing.ts';
import { band, crowd } from './band.ts';
import { play } from './play.ts';

/**
 * `at` counts beats from the start of the song. A line's place in the list picks its number in
 * `crowd`, so the two must keep step. `fill` is searched for single words, here and in band.ts.
 */
export interface Line { at: number; who: readonly string[]; syllables: string; notes: string; chords: string; fill?: string }
export interface Song { bpm: number; lines: readonly Line[] }

/** Whose voices keep clear and in tune up high, where each stands when they sing together, who is a little late, and who is a few cents off. */
const singers: Partial<Record<Name, { voice: string; size: number; pan: number; late: number; cents: number }>> = {
  Pelko: { voice: 'jf_nezumi 5, af_heart 5', size: 1.2, pan: 0, late: 0, cents: 0 },
  Boy01: { voice: 'af_sarah 6, am_fenrir 4', size: 1.2, pan: -0.45, late: 0.006, cents: 5 },
  Boy02: { voice: 'jf_nezumi 6, bm_george 4', size: 1.15, pan: 0.6, late: -0.004, cents: -6 },
  Girl01: { voice: 'af_river 4, bf_lily 6', size: 1.2, pan: 0.35, late: 0.008, cents: 4 },
  Girl02: { voice: 'af_jessica 5, bf_isabella 5', size: 1.22, pan: -0.25, late: 0.003, cents: -4 },
};
const near = 'highpass 150 compand 0.005,0.12 6:-60,-60,-36,-28,-18,-15,0,-9 0 -30 0.005 equalizer 3200 1q 2.5 reverb 10 60 16 100 0 -4 channels 1';
const plain = { pitch: 0, range: 1, tempo: 1, pause: 0, polish: near }; // a singer's pitch and tempo stand in the notes

const finer = (voice: Samples) => treat([voice], voiceRate, 'gain 0', { sides: 1, rate })[0]!;

const overBand = 7; // dB, in a line with a middling crowd
/**
 * A crowd of 1 puts the voices 5.6 dB over the band, a crowd of 6 puts them 9.1 dB over it.
 */
const swell = 0.7; // dB more for each step that the crowd grows

export async function song({ bpm, lines }: Song) {
  const played = play({ bpm, parts: band({ bpm, lines }), under: true }), loud = loudness(played, rate) + overBand;
  // `sung` keeps each take under singer, syllables and notes, so a refrain that comes back is sung
  // only once.
  const sung = new Map<string, Promise<{ sound: Samples; lead: number }>>(), heard: { at: number; sound: Samples; gain: number; pan: number }[] = [];
  const take = async (name: Name, { syllables, notes }: Line) => {
    // Joins syllables into words: "Hel-lo" becomes "Hello". The letter after the hyphen is only
    // looked at, not used up, so syllables of one letter join as well.
    const { samples, lead } = await sing(syllables.replace(/(\w)-(?=\w)/g, '$1'), notes, bpm, { ...plain, ...singers[name]! }, singers[name]);
    return { sound: treat([samples], voiceRate, near, { sides: 1, rate })[0]!, lead };
  };
  for (const [n, line] of lines.entries()) {
    const start = (line.at * 60) / bpm;
    for (const name of line.who as readonly Name[]) {
      const key = name + line.syllables + line.notes, { pan, late } = singers[name]!, together = line.who.length > 1;
      if (!sung.has(key)) sung.set(key, take(name, line));
      // The last name in `who` leads. Of two singers the leader gets 0.85 and the other 0.57; one
      // alone gets 1.2.
      const { sound, lead } = await sung.get(key)!, share = (name === line.who.at(-1) ? 1.2 : 0.8) / Math.sqrt(line.who.length); // one of them leads
      const gain = share * 10 ** ((loud + (crowd[n]! - 3) * swell - loudness([sound], rate)) / 20);
      // The take begins `lead` before its first note, so it starts that much earlier and the note
      // falls on the beat.
      heard.push({ at: start - lead + (together ? late : 0), sound, gain, pan: together ? pan : 0 });
      // Only somebody singing alone breathes in first, and not before the opening line.
      if (n && !together) heard.push({ at: start - 0.45, sound: finer(await breatheIn({ ...plain, ...singers[name]! }, 0.3)), gain: gain * 0.3, pan: 0 });
    }
    if (line.fill?.includes('bites')) for (const beat of [5, 6, 7]) heard.push({ at: start + (beat * 60) / bpm, sound: bite({ seed: beat }), gain: 1, pan: 0 });
  }
  // In the middle both sides get 1. A pan of 0.6 gives 0.44 left and 1.35 right; the squares still
  // add up to 2, so a voice keeps its power wherever it stands.
  return played.map((side, right) => mix([0, side], ...heard.map(({ at, sound, gain, pan }): Part =>
    [at, sound, gain * Math.SQRT2 * Math.cos((Math.PI / 4) * (1 + (right ? -pan : pan)))])));
}
