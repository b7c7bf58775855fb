/** What the recorded speaker did too faintly for a small loudspeaker, done again more clearly. */
import type { Speech } from './mouth.ts';
import { isPause, isVowel, type Sound } from './read.ts';
import type { Tracks } from './tracks.ts';

/** Smooth tracks with clear consonants; what is said of the voice is added by `pitch`. */
export function articulate(sounds: readonly Sound[], { shape, owner }: Tracks, pitch: readonly number[], breath: number): Speech {
  snap(sounds, owner, shape);
  return { shape, pitch, round: rounded(sounds, owner), breath: owner.map((i) => (/^(z|zh|v|dh|jh)$/.test(sounds[i]!.name) ? 2500 : breath)) };
}

/**
 * Smooth tracks blur p, t and k: "Pelko" becomes "hell go". Here the mouth closes fully and opens with a pop; before a vowel, a puff
 * of air follows. Loudness is in nepers; `puff` is how far it stays below the vowel, `deep` makes a sound darker, as lips do.
 */
const stops: Record<string, { pop: number; puff?: number; deep?: number }> = { p: { pop: 0.9, puff: 1.5, deep: 0.4 }, t: { pop: 0.8, deep: -0.8 }, k: { pop: 0.8, puff: 0.4 } };
const opens = (next?: Sound) => !!next && (isVowel(next) || /^[lrwy]$/.test(next.name));

function snap(sounds: readonly Sound[], owner: readonly number[], shape: readonly Float64Array[]) {
  const loud = (t: number) => shape[t]![0]!, set = (from: number, to: number, value: (t: number) => number) => {
    for (let t = from; t <= to; t++) shape[t]![0] = value(t);
  };
  sounds.forEach(({ name }, i) => {
    if (!stops[name]) return;
    const { pop, puff, deep = 0 } = stops[name], from = owner.indexOf(i), to = owner.lastIndexOf(i), next = sounds[i + 1];
    let open = from + 1; // where the mouth opens
    for (let t = from + 2; t <= to; t++) if (loud(t) - loud(t - 1) > loud(open) - loud(open - 1)) open = t;
    const popped = Math.min(to, open + 1);
    set(from, open - 1, (t) => loud(t) - 2);
    if (puff && opens(next)) {
      const vowel = Math.max(...shape.filter((_, t) => owner[t] === i + 1).map(([level]) => level!));
      set(popped + 1, to, () => vowel - puff);
      if (name === 'p') set(open, popped, (t) => Math.max(loud(t), vowel - 0.8));
    }
    set(open, popped, (t) => loud(t) + pop);
    for (let t = open; t <= to; t++) shape[t]![1]! += deep;
  });
}

/** The lengths of a sound's five states: a stop before a vowel stays shut a little longer, and lips puff only shortly. */
export function held(sounds: readonly Sound[], i: number, frames: readonly number[]) {
  const { name } = sounds[i]!, before = sounds[i - 1];
  if (!stops[name] || !opens(sounds[i + 1])) return frames;
  const shut = before && isPause(before) ? 0 : 3, puff = name === 'p' ? 0.6 : 1;
  return frames.map((length, state) => (state < 3 ? length + shut : length * puff));
}

/** The recorded speaker hardly rounds her lips: her "bowl" is nearly a "bell", her "school" a "skill". Here they are round. */
function rounded(sounds: readonly Sound[], owner: readonly number[]) {
  const round = sounds.map(({ label }) => /-(uh|ow|uw|w)\+|-ao\+l=|\^(uh|ow|uw|ao)-l\+/.test(label));
  return owner.map((_, t) => {
    const near = owner.slice(Math.max(0, t - 4), t + 5);
    return near.filter((i) => round[i]).length / near.length;
  });
}
