/**
 * Who speaks in the book, and how. Change a number, run `npm run sounds`, listen.
 */
export interface Speaker {
  voice: string; // whose: people that the network has heard, mixed by parts
  manner?: readonly string[]; // whose way of speaking, in equal shares, where it is not their own
  size?: number; // a child's head is this many times smaller than a grown-up's
  pitch: number; // Hz in the middle of their speech
  range: number; // how far it swings, 1 as those people do it
  tempo: number; // 1 as they speak
  force?: number; // how much stronger strong sounds are than weak ones, 1 as they speak
  weight?: number; // how much longer stressed vowels last
  pause: number; // seconds that they wait after a sentence
  polish: string; // sox effects: colour, evenness, a touch of room
}

const room = 'reverb 6 60 12 100 0 -3 channels 1';
const even = 'compand 0.008,0.12 6:-60,-60,-36,-28,-18,-15,0,-9 0 -30 0.008';

export const speakers = {
  narrator: { voice: 'af_heart', pitch: 186, range: 1.05, tempo: 0.88, pause: 0.45, polish: `highpass 70 ${even} ${room}` },
  Pelko: { voice: 'jf_tebukuro 7, af_heart 3', manner: ['af_jessica'], size: 1.23, pitch: 318, range: 1.18, tempo: 0.8, pause: 0.2, polish: `highpass 140 ${even} ${room}` },
  Boy01: { voice: 'am_fenrir 9, am_echo 1', manner: ['af_nova'], size: 1.28, pitch: 243, range: 1.07, tempo: 0.86, pause: 0.2, polish: `highpass 110 ${even} ${room}` },
  Boy02: { voice: 'bm_fable 5, af_heart 5', size: 1.21, pitch: 260, range: 0.92, tempo: 0.82, pause: 0.3, polish: `highpass 110 ${even} ${room}` },
  Girl01: { voice: 'af_river 9, af_sarah 1', manner: ['af_sky'], size: 1.24, pitch: 284, range: 1.15, tempo: 0.88, pause: 0.2, polish: `highpass 140 ${even} ${room}` },
  Girl02: { voice: 'bf_emma 9, hf_alpha 1', manner: ['af_heart'], size: 1.12, pitch: 235, range: 1.02, tempo: 0.78, pause: 0.3, polish: `highpass 110 ${even} ${room}` },
  teacher: { voice: 'bf_emma', pitch: 195, range: 1.2, tempo: 0.84, pause: 0.3, polish: `highpass 100 ${even} ${room}` },
  instructor: { voice: 'am_michael', pitch: 100, range: 0.85, tempo: 0.74, pause: 2.5, polish: `highpass 60 ${even} reverb 22 60 40 100 0 -4 channels 1` },
  host: { voice: 'bm_fable', pitch: 128, range: 1.27, tempo: 0.95, pause: 0.3, polish: `highpass 80 ${even} reverb 14 50 30 100 0 -4 channels 1` },
} satisfies Record<string, Speaker>;
export type Name = keyof typeof speakers;

export function named(name: string): Speaker {
  if (name in speakers) return speakers[name as Name];
  throw new Error(`nobody is called "${name}"; there are ${Object.keys(speakers).join(', ')}`);
}

/** How a line is acted: factors, whose manner mixes with the speaker's own, and how many dB brighter the voice gets. */
const moods = {
  sad: { pitch: 0.93, range: 0.85, tempo: 0.85, force: 0.8, weight: 1.1, manner: ['jf_nezumi'], bright: -3 },
  soft: { pitch: 0.96, range: 0.85, tempo: 0.92, force: 0.8, weight: 1, manner: ['bf_isabella'], bright: -2 },
  cross: { pitch: 1.02, range: 1.1, tempo: 1, force: 1.6, weight: 1.1, manner: ['am_fenrir'], bright: 4 },
  proud: { pitch: 1.02, range: 1.1, tempo: 0.92, force: 1.3, weight: 1.25, manner: ['am_santa'], bright: 2 },
  worried: { pitch: 1.1, range: 1.3, tempo: 1, force: 1.6, weight: 1.2, manner: ['af_heart'], bright: 2 },
  excited: { pitch: 1.08, range: 1.15, tempo: 1.02, force: 1.5, weight: 1.1, manner: [], bright: 2 },
};
export type Mood = keyof typeof moods;

export function act(speaker: Speaker, mood?: Mood): Speaker {
  if (!mood) return speaker;
  const { pitch, range, tempo, force, weight, manner, bright } = moods[mood], { voice, manner: own = [voice], polish } = speaker;
  return { ...speaker, pitch: speaker.pitch * pitch, range: speaker.range * range, tempo: speaker.tempo * tempo, force, weight, manner: [...own, ...manner], polish: `treble ${bright} 2500 ${polish}` };
}
