/** Finds who is under a finger. */
import type { Actor } from './actor.ts';
import { brush, scrap } from './brush.ts';
import type { Paint, Pair, Picture } from './clip.ts';
import { strength } from './colour.ts';
import { back, land, type Matrix, stance, times } from './matrix.ts';

const faintest = 1 / 255; // a finger feels whatever is painted at all; a fill of alpha 0 is air

/** The topmost drawing that belongs to somebody who listens: its actor first, then those who hold it. Others neither take nor block a tap. */
export function under(actor: Actor, at: Matrix, finger: Pair, listens = false, visible = 1): Actor[] | undefined {
  const heard = listens || actor.whenTapped !== undefined, way = back(at);
  if (!way) return undefined;
  for (const row of [...actor.rows].reverse()) {
    if ('actor' in row) {
      const { at: own, alpha } = stance(row), seen = visible * alpha, { inside } = row.cue;
      if (seen <= faintest || (inside && !covers(new Path2D(inside), land(way, finger)))) continue;
      const found = under(row.actor, times(at, own), finger, heard, seen);
      if (found) return [...found, actor];
    } else if (heard && touches(row, land(way, finger), visible)) return [actor];
  }
  return undefined;
}

const covers = (path: Path2D, [x, y]: Pair) => scrap().isPointInPath(path, x, y);

function touches(row: Paint | Picture, [x, y]: Pair, visible: number): boolean {
  if ('picture' in row) return x >= 0 && y >= 0 && x < row.size[0] && y < row.size[1];
  const [fill, , width] = row, { path } = brush(row);
  if (strength(fill) * visible <= faintest) return false;
  if (!width) return covers(path, [x, y]);
  scrap().lineWidth = width;
  scrap().lineCap = scrap().lineJoin = 'round';
  return scrap().isPointInStroke(path, x, y);
}
