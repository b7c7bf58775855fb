/**
 * Who speaks in the book, and how. Change a number, run `npm run sounds`, listen.
 */
export interface Speaker {
  voice: string; // whose: people that the network has heard, mixed by parts
  size?: number; // a child's head is this many times smaller than a grown-up's
  pitch: number; // Hz in the middle of their speech
  range: number; // how far it swings, 1 as those people do it
  tempo: number; // 1 as they speak
  pause: number; // seconds that they wait after a sentence
  polish: string; // sox effects: colour, evenness, a touch of room
}

const room = 'reverb 6 60 12 100 0 -3 channels 1';
const even = 'compand 0.008,0.12 6:-60,-60,-36,-28,-18,-15,0,-9 0 -30 0.008';

export const speakers = {
  narrator: { voice: 'af_heart', pitch: 186, range: 1.05, tempo: 0.88, pause: 0.45, polish: `highpass 70 ${even} ${room}` },
  Pelko: { voice: 'jf_nezumi 5, af_heart 5', size: 1.2, pitch: 300, range: 1.25, tempo: 0.86, pause: 0.2, polish: `highpass 160 ${even} ${room}` },
  Boy01: { voice: 'af_sarah 6, am_fenrir 4', size: 1.2, pitch: 245, range: 1.2, tempo: 0.92, pause: 0.2, polish: `highpass 110 ${even} ${room}` },
  Boy02: { voice: 'bf_emma 6, bm_george 4', size: 1.2, pitch: 230, range: 0.95, tempo: 0.9, pause: 0.3, polish: `highpass 110 ${even} ${room}` },
  Girl01: { voice: 'af_river', size: 1.2, pitch: 280, range: 1.15, tempo: 0.92, pause: 0.2, polish: `highpass 140 ${even} ${room}` },
  Girl02: { voice: 'bf_isabella 6, af_nicole 4', size: 1.22, pitch: 262, range: 1, tempo: 0.95, pause: 0.3, polish: `highpass 130 ${even} ${room}` },
  teacher: { voice: 'bf_emma', pitch: 195, range: 1.2, tempo: 0.92, pause: 0.3, polish: `highpass 100 ${even} ${room}` },
  instructor: { voice: 'am_michael', pitch: 100, range: 0.85, tempo: 0.78, pause: 0.7, polish: `highpass 60 ${even} reverb 22 60 40 100 0 -4 channels 1` },
  host: { voice: 'bm_fable', pitch: 128, range: 1.3, tempo: 0.95, pause: 0.3, polish: `highpass 80 ${even} reverb 14 50 30 100 0 -4 channels 1` },
} satisfies Record<string, Speaker>;
export type Name = keyof typeof speakers;

export function named(name: string): Speaker {
  if (name in speakers) return speakers[name as Name];
  throw new Error(`nobody is called "${name}"; there are ${Object.keys(speakers).join(', ')}`);
}

/** How a line is acted: factors on pitch, range and tempo. */
const moods = {
  sad: { pitch: 0.92, range: 0.75, tempo: 0.88 },
  soft: { pitch: 0.96, range: 0.85, tempo: 0.93 },
  cross: { pitch: 1.02, range: 1.15, tempo: 1.06 },
  proud: { pitch: 1.03, range: 1.3, tempo: 0.95 },
  excited: { pitch: 1.08, range: 1.3, tempo: 1.05 },
};
export type Mood = keyof typeof moods;

export function act(speaker: Speaker, mood?: Mood): Speaker {
  if (!mood) return speaker;
  const { pitch, range, tempo } = moods[mood];
  return { ...speaker, pitch: speaker.pitch * pitch, range: speaker.range * range, tempo: speaker.tempo * tempo };
}
