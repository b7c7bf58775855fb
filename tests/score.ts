/** The score of a page: what is heard and when; and who is seen, for how many ticks, where, how white, and how long he listens. */
import type { Actor, Clip } from '../src/stage/index.ts';
import { type Matrix, stance, times } from '../src/stage/matrix.ts';

export function keepScore(symbols: Readonly<Record<string, Clip>>) {
  const names = new Map(Object.entries(symbols).map(([name, clip]) => [clip, name])), heard: string[] = [], seen = new Map<string, readonly number[]>();
  const known: number[] = [];
  let ticks = 0;
  const watch = (actor: Actor, at: Matrix, visible: number): void => {
    for (const child of actor.children) {
      const { at: place, alpha } = stance(child), here = times(at, place), shows = visible * Math.max(0, alpha);
      if (!shows) continue;
      const name = names.get(child.actor.clip) ?? 'others', now = [1, here[4], here[5], child.actor.wash, Number(Boolean(child.actor.whenTapped))];
      seen.set(name, now.map((value, i) => value * shows + (seen.get(name)?.[i] ?? 0)));
      watch(child.actor, here, shows);
    }
  };
  return {
    /** A tick is over; each list has grown by what was heard or shown in it. */
    tick(...lists: readonly (readonly string[])[]): void {
      ticks++;
      for (const [i, list] of lists.entries()) {
        for (const line of list.slice(known[i])) heard.push(`${ticks} ${line}`);
        known[i] = list.length;
      }
      watch(exportRoot, [1, 0, 0, 1, 0, 0], 1);
    },
    lines: () => [...heard, ...[...seen].map(([name, [long, x, y, white, listens]]) =>
      `${name}: ${[long!, x! / long!, y! / long!, white!, listens!].map(Math.round).join(' ')}`)],
  };
}
