/** What the recorded speaker did too faintly for a small loudspeaker, done again more clearly. */
import type { Speech } from './mouth.ts';
import type { Sound } from './read.ts';
import type { Tracks } from './tracks.ts';

/** Smooth tracks with clear consonants; what is said of the voice is added by `pitch`. */
export function articulate(sounds: readonly Sound[], { shape, owner }: Tracks, pitch: readonly number[], breath: number): Speech {
  snap(sounds, owner, shape);
  return { shape, pitch, round: rounded(sounds, owner), breath: owner.map((i) => (/^(z|zh|v|dh|jh)$/.test(sounds[i]!.name) ? 2500 : breath)) };
}

/** Smooth tracks blur p, t and k: this closes the mouth a little more before it opens, and opens it with a pop. */
function snap(sounds: readonly Sound[], owner: readonly number[], shape: readonly Float64Array[]) {
  sounds.forEach(({ name }, i) => {
    if (!/^[ptk]$/.test(name)) return;
    const from = owner.indexOf(i), to = owner.lastIndexOf(i), rise = (t: number) => shape[t]![0]! - shape[t - 1]![0]!;
    let pop = from + 1;
    for (let t = from + 2; t <= to; t++) if (rise(t) > rise(pop)) pop = t;
    for (let t = from; t < pop; t++) shape[t]![0]! -= 1.3;
    for (let t = pop; t <= Math.min(to, pop + 1); t++) shape[t]![0]! += 0.5;
  });
}

/** The recorded speaker hardly rounds her lips: her "bowl" is nearly a "bell", her "school" a "skill". Here they are round. */
function rounded(sounds: readonly Sound[], owner: readonly number[]) {
  const round = sounds.map(({ label }) => /-(uh|ow|uw)\+|-ao\+l=|\^(uh|ow|uw|ao)-l\+/.test(label));
  return owner.map((_, t) => {
    const near = owner.slice(Math.max(0, t - 4), t + 5);
    return near.filter((i) => round[i]).length / near.length;
  });
}
