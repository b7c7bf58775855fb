/**
 * Who speaks in the book. All nine grow from one recorded speaker; what makes them different stands here.
 * Change a number, run `npm run sounds`, listen.
 */
import type { Body } from './voice/mouth.ts';

export interface Speaker {
  pitch: number; // Hz in the middle of their speech
  range: number; // how far it swings, 1 as recorded
  tempo: number; // 1 as recorded
  pause: number; // seconds between sentences; commas get under half
  swing?: number; // stressed vowels are this much longer than usual, the others shorter
  linger?: number; // so is the last vowel before a pause
  breath: number; // Hz above which the voice turns to air
  body: Body;
  polish: string; // sox effects: colour, evenness, a touch of room
}

const room = 'reverb 6 60 12 100 0 -3 channels 1';
const gentle = 'treble -7 8000'; // the "s" of a small head would whistle
const even = 'compand 0.008,0.12 6:-60,-60,-36,-28,-18,-15,0,-9 0 -30 0.008';

export const speakers = {
  narrator: {
    pitch: 166, range: 1.05, tempo: 0.8, pause: 0.7, breath: 5200,
    body: { size: 0.96, tilt: 0.3, air: 0.05 },
    polish: `highpass 70 equalizer 220 0.8q 1.5 ${even} ${room}`,
  },
  Pelko: {
    pitch: 335, range: 1.4, tempo: 0.85, pause: 0.4, swing: 1.12, linger: 0.9, breath: 5600,
    body: { size: 1.32, throat: 1.15, tilt: 0.2 },
    polish: `highpass 160 ${gentle} equalizer 900 2.5q 4 equalizer 1900 2.5q -4 equalizer 3000 3q 4 ${even} echo 0.9 0.9 1.7 0.3 2.9 0.2 ${room}`,
  },
  Boy01: {
    pitch: 226, range: 1.3, tempo: 0.94, pause: 0.38, swing: 1.2, linger: 1.1, breath: 4400,
    body: { size: 1.1, throat: 1.06, tilt: -0.2 },
    polish: `highpass 110 equalizer 420 1q 3 equalizer 2500 1q -2 ${even} ${room}`,
  },
  Boy02: {
    pitch: 212, range: 0.85, tempo: 0.85, pause: 0.45, swing: 0.88, breath: 6000,
    body: { size: 1.18, throat: 1.26, tilt: 0.8 },
    polish: `highpass 150 ${gentle} equalizer 1050 1.2q 5 equalizer 420 1.2q -5 ${even} ${room}`,
  },
  Girl01: {
    pitch: 284, range: 1.3, tempo: 0.96, pause: 0.38, swing: 1.05, linger: 0.85, breath: 5000,
    body: { size: 1.19, throat: 1.17, tilt: 0.7 },
    polish: `highpass 140 ${gentle} equalizer 2200 1q 3 equalizer 500 1q -1.5 ${even} ${room}`,
  },
  Girl02: {
    pitch: 268, range: 0.95, tempo: 0.85, pause: 0.48, linger: 1.35, breath: 3600,
    body: { size: 1.2, throat: 1.2, tilt: -0.8, air: 0.3 },
    polish: `highpass 130 equalizer 300 1q 1.5 ${even} ${room}`,
  },
  teacher: {
    pitch: 196, range: 1.2, tempo: 0.88, pause: 0.5, swing: 1.05, linger: 1.1, breath: 5200,
    body: { size: 1.03, throat: 1, tilt: 0.7 },
    polish: `highpass 100 equalizer 1600 0.8q 2 ${even} ${room}`,
  },
  instructor: {
    pitch: 104, range: 0.65, tempo: 0.74, pause: 0.9, swing: 1.05, linger: 1.25, breath: 3800,
    body: { size: 0.86, throat: 0.84, tilt: -1.2, air: 0.25 },
    polish: `highpass 60 equalizer 160 0.8q 2 ${even} reverb 22 60 40 100 0 -4 channels 1`,
  },
  host: {
    pitch: 142, range: 1.7, tempo: 0.84, pause: 0.5, swing: 1.15, linger: 1.3, breath: 5600,
    body: { size: 0.9, throat: 0.9, tilt: 0.9 },
    polish: `highpass 80 equalizer 2800 1q 2.5 ${even} reverb 14 50 30 100 0 -4 channels 1`,
  },
} satisfies Record<string, Speaker>;
export type Name = keyof typeof speakers;

export function named(name: string): Speaker {
  if (name in speakers) return speakers[name as Name];
  throw new Error(`nobody is called "${name}"; there are ${Object.keys(speakers).join(', ')}`);
}

/** How a line is acted: factors on pitch, range and tempo; tilt and air are added. */
const moods = {
  sad: { pitch: 0.9, range: 0.6, tempo: 0.86, tilt: -1, air: 0.25 },
  soft: { pitch: 0.96, range: 0.8, tempo: 0.93, tilt: -0.8, air: 0.15 },
  cross: { pitch: 1.02, range: 0.8, tempo: 1.08, tilt: 1.3, air: 0 },
  proud: { pitch: 1.03, range: 1.35, tempo: 0.93, tilt: 0.6, air: 0 },
  excited: { pitch: 1.08, range: 1.3, tempo: 1.05, tilt: 0.6, air: 0 },
};
export type Mood = keyof typeof moods;

export function act(speaker: Speaker, mood: Mood): Speaker {
  const { pitch, range, tempo, tilt, air } = moods[mood], { body } = speaker;
  return {
    ...speaker,
    pitch: speaker.pitch * pitch,
    range: speaker.range * range,
    tempo: speaker.tempo * tempo,
    body: { ...body, tilt: body.tilt + tilt, air: (body.air ?? 0) + air },
  };
}
