/** Greta's saxophone. */
import { drawing } from '../../stage/index.ts';
import { at, fit, limb, oval } from '../kit.ts';

const gold = '#FDE056', rim = '#D4B700', shine = '#FDE780', deep = '#AE9900';

export const saxophone = drawing([0, 0, 132.1, 139.2], () => {
  // Each point is x, y and width: the tube widens from 5 at the mouth to 35, turning upward again
  // after its lowest point at y = 124. The ovals of the opening are painted later and cover its
  // wide end.
  const tube = limb([[19, 7, 5], [28, 8.4, 7], [36, 20, 8], [41, 46, 13], [46, 78, 18], [54, 108, 24], [74, 124, 30], [92, 115, 34], [98, 105, 35]]);
  // Called twice for the same places: 10.4 in the rim's colour, then 6.4 on top, which leaves an
  // edge about 2 wide.
  const keys = [[43, 44], [45.6, 55], [48, 66]] as const, pads = (size: number) => keys.map(([x, y]) => at(oval(0, 0, size, size * 0.9), x, y)).join('');
  return [
    [gold, fit(tube, 16, 4, 104, 135.2)],
    [shine, limb([[50, 84, 1], [57, 108, 3.4], [72, 124, 4.4], [88, 120, 1]])],
    [rim, at(oval(0, 0, 62, 32), 104.5, 92, -32)],
    [deep, at(oval(0, 0, 53, 24), 105.2, 91, -32)],
    ['#756600', at(oval(0, 0, 36, 14), 103.2, 94, -32)],
    ['#333333', limb([[11.4, 3.4, 6], [15, 4.4, 7], [20, 6.2, 8]])], // its end is in her mouth
    [deep, limb([[57, 50, 2], [62, 90, 2]])],
    [rim, pads(10.4)], [shine, pads(6.4)],
  ];
});
