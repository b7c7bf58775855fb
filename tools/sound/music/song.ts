/** The children sing over their band. */
import { rate, type Samples, treat } from '../finish/channels.ts';
import { loudness } from '../finish/loudness.ts';
import { bite } from '../effects/pieces.ts';
import { mix, type Part } from '../effects/synth.ts';
import { type Name, speakers } from '../speakers.ts';
import { rate as voiceRate } from '../voice/network.ts';
import { sing } from '../voice/sing.ts';
import { band } from './band.ts';
import { play } from './play.ts';

export interface Line { at: number; who: readonly string[]; syllables: string; notes: string; chords: string; fill?: string }
export interface Song { bpm: number; lines: readonly Line[] }

const overBand = 5; // dB
/** Where each one stands when they sing together, who is a little late, and who is a few cents off. */
const choir: Partial<Record<Name, { pan: number; late: number; cents: number }>> = {
  Pelko: { pan: 0, late: 0, cents: 0 },
  Boy01: { pan: -0.45, late: 0.012, cents: 7 },
  Boy02: { pan: 0.6, late: -0.008, cents: -8 },
  Girl01: { pan: 0.35, late: 0.018, cents: 5 },
  Girl02: { pan: -0.25, late: 0.006, cents: -4 },
};

export async function song({ bpm, lines }: Song) {
  const played = play({ bpm, parts: band({ bpm, lines }) }), loud = loudness(played, rate) + overBand, heard: { at: number; sound: Samples; among: number; pan: number }[] = [];
  for (const { at, who, syllables, notes, fill } of lines) {
    const start = (at * 60) / bpm, words = syllables.replace(/(\w)-(?=\w)/g, '$1');
    for (const name of who as readonly Name[]) {
      const { pan, late, cents } = choir[who.length > 1 ? name : 'Pelko']!, { samples, lead } = await sing(words, notes, bpm, speakers[name], { cents });
      heard.push({ at: start - lead + late, sound: treat([samples], voiceRate, speakers[name].polish, { sides: 1, rate })[0]!, among: who.length, pan });
    }
    if (fill?.includes('bites')) for (const beat of [5, 6, 7]) heard.push({ at: start + (beat * 60) / bpm, sound: bite({ seed: beat }), among: 1, pan: 0 });
  }
  return played.map((side, right) => mix([0, side], ...heard.map(({ at, sound, among, pan }): Part => {
    const level = 10 ** ((loud - loudness([sound], rate)) / 20) / Math.sqrt(among);
    return [at, sound, level * Math.SQRT2 * Math.cos((Math.PI / 4) * (1 + (right ? -pan : pan)))];
  })));
}
