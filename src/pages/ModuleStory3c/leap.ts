/** The grapes leap out of Pelko's bowl, over everybody's head, and into three others. */
import { grape } from '../../cast/things/grapes.ts';
import { clip, type Cue, type Move } from '../../stage/index.ts';

const fromX = 388, fromY = 470, height = 250;

/** Three for a bowl, one after the other; the last one lands on that frame. */
const into = (x: number, y: number, landing: number) => [0, 1, 2].map((start): Cue => {
  const end = landing - 2 + start, moves: Record<number, Move> = {};
  for (let frame = start; frame <= end; frame++) {
    const way = (frame - start) / (end - start), rise = 4 * height * way * (1 - way);
    moves[frame] = { x: fromX + (x - fromX) * way + 18 * (start - 1), y: fromY + (y - fromY) * way - rise };
  }
  return { part: grape, on: `${start}-${end}`, pin: [11.7, 11.8], scale: 1.4, moves };
});

export const leapingGrapes = clip({ frames: 14, rows: [...into(727, 480, 13), ...into(576, 484, 11), ...into(447, 480, 9)] });
