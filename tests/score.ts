/**
 * The score of a page: on which tick something is heard; and of each drawing, for how many ticks it is seen, where, how white, and for
 * how many it listens to a tap. A page that turns too early, a child who is missing for half a second: here it shows.
 */
import type { Actor, Clip } from '../src/stage/index.ts';
import { type Matrix, stance, times } from '../src/stage/matrix.ts';

const still: Matrix = [1, 0, 0, 1, 0, 0];

export function keepScore(symbols: Readonly<Record<string, Clip>>) {
  const names = new Map(Object.entries(symbols).map(([name, clip]) => [clip, name])), seen = new Map<string, readonly number[]>();
  const heard: string[] = [], known: number[] = [];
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
      watch(exportRoot, still, 1);
    },
    lines: () => [...heard, ...[...seen].map(([name, [long, x, y, white, listens]]) =>
      `${name}: ${[long!, x! / long!, y! / long!, white!, listens!].map(Math.round).join(' ')}`)],
  };
}

const most = 8; // differences: where a page lasts longer, everything in it does

/** What has changed between two scores, in words; what comes first, first. */
export function changes(before: readonly string[], now: readonly string[]): string[] {
  const old = new Map(before.map(told)), fresh = new Map(now.map(told));
  const all = [...new Set([...old.keys(), ...fresh.keys()])].flatMap((what) => differ(what, old.get(what), fresh.get(what)));
  return all.length > most ? [...all.slice(0, most), `… and ${all.length - most} more`] : all;
}

/** A line as a name and its numbers. What is heard several times has several names. */
function told(line: string, i: number, all: readonly string[]): [what: string, numbers: readonly number[]] {
  const [, name, numbers] = /^([^ ]+): ([-\d ]+)$/.exec(line) ?? [];
  if (numbers) return [name!, numbers.split(' ').map(Number)];
  const [tick = '', ...words] = line.split(' '), what = words.join(' '), times = all.slice(0, i).filter((other) => other.endsWith(` ${what}`)).length;
  return [`“${what}”${times ? `, time ${times + 1},` : ''}`, [Number(tick)]];
}

function differ(what: string, old?: readonly number[], now?: readonly number[]): string[] {
  const [tick, x, y, white, listens] = now ?? [], [oldTick, oldX, oldY, oldWhite, oldListens] = old ?? [];
  if (!now) return [`${what} does not come any more${old!.length > 1 ? '' : `; it came on tick ${oldTick}`}`];
  if (!old) return [`${what} is new${now.length > 1 ? '' : `, on tick ${tick}`}`];
  const way = (text: string, is?: number, was?: number) => (is === was ? [] : [`${what} ${text} ${is}, not ${was}`]);
  if (now.length === 1) return way('comes on tick', tick, oldTick);
  return [
    ...way('is seen for so many ticks:', tick, oldTick), ...(x === oldX && y === oldY ? [] : [`${what} stands at ${x}, ${y}, not at ${oldX}, ${oldY}`]),
    ...way('is white for', white, oldWhite), ...way('listens for so many ticks:', listens, oldListens),
  ];
}
