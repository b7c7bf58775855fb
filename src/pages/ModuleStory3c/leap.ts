/** The grapes leap out of Pelko's bowl, over everybody's head, and into three others. */
import { grape } from '../../cast/things/grapes.ts';
import { clip, type Cue, type Pair } from '../../stage/index.ts';

const frames = 14, [fromX, fromY] = [388, 470], height = 250;

/** Three for each bowl, one after the other; the last one is there on that frame. */
const into = ([x, y]: Pair, last: number) => [0, 1, 2].map((start): Cue => {
  const end = last - 2 + start, aside = 18 * (start - 1);
  const arc = Array.from({ length: end - start + 1 }, (_, i): [number, Pair] => {
    const way = i / (end - start);
    return [start + i, [fromX + aside + (x - fromX) * way, fromY + (y - fromY) * way - 4 * height * way * (1 - way)]];
  });
  return { part: grape, on: `${start}-${end}`, pin: [11.7, 11.8], scale: 1.4, moves: Object.fromEntries(arc.map(([frame, [x, y]]) => [frame, { x, y }])) };
});

export const leapingGrapes = clip({ frames, rows: [...into([727, 480], 13), ...into([576, 484], 11), ...into([447, 480], 9)] });
