/** Planets everywhere. Pelko is sorry, and Ken puts an arm round him. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { arm, glasses, standing, toUs } from '../../cast/children/atModel.ts';
import { cheek } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { fingers } from '../../cast/hands.ts';
import { limb, oval } from '../../cast/kit.ts';
import * as pelko from '../../cast/pelko/index.ts';
import { heapWithRing, heapWithSun } from '../../cast/things/planetModel.ts';
import { ball, hangingSage, violet } from '../../cast/things/planets.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { clip, drawing, type Row } from '../../stage/index.ts';
import { sorry } from './words.ts';

/** He looks up at Ken, and his fingertips meet. */
const sorryPelko = (): Row[] => {
  // The outlines of both arms are made first and painted later, part by part: skin, then sleeves,
  // then folds. That way neither arm's skin can cover the other's sleeve.
  const left = pelko.arm([[48, 192, 25], [39, 218, 25], [51, 241, 23], [86, 250, 20]], 'flat', 1, true);
  // The other arm mirrored about x = 117: 48 and 186, 39 and 195, 51 and 183 each add up to 234,
  // and the heights are equal. The last points, 86 and 147, leave 61 units for the two flat hands.
  // Change one arm and the other has to change with it, or the fingertips no longer meet.
  const right = pelko.arm([[186, 192, 25], [195, 218, 25], [183, 241, 23], [147, 250, 20]], 'flat', -1, true);
  return [
    ...pelko.helmet(
      { x: 94.9, y: 80.15, pin: [164.8, 152], scale: [0.6977, 0.7891], skew: [-28.5889, 148.3851] },
      { x: 95.35, y: 80.9, pin: [164.5, 152], scale: [0.67, 0.7578], skew: [-28.5885, 148.3857] },
      [92.7, 33.2],
    ),
    { part: pelko.badge, x: 96, y: 218.35, pin: [13.3, 14.1], scale: 0.7571, skew: [-21.9845, 158.0155] },
    { part: pelko.leftLeg, x: 156.45, y: 308.3, pin: [50.4, 25.1], scale: [0.73, 0.9246], skew: [6.7976, 180] },
    { part: pelko.leftLeg, x: 67.1, y: 308.3, pin: [50.4, 25.1], scale: [0.73, 0.9246], skew: [-6.7976, 0] },
    { part: pelko.suit, x: 118.45, y: 200.7, pin: [100.5, 55.8], scale: [0.737, 0.8378], skew: [-21.9049, 166.0702] },
    { part: pelko.collar, x: 114.35, y: 175.75, pin: [109.7, 44.1], scale: [0.737, 0.7576], skew: [-11.9111, 166.0702] },
    { part: pelko.badge, x: 124.2, y: 221.7, pin: [13.3, 14.2], skew: [-30.0611, 149.9389] },
    [pelko.green, left.skin], [pelko.green, right.skin], [pelko.sleeve, left.sleeve + right.sleeve], [pelko.crease, left.lines + right.lines],
    { part: pelko.shortFeeler, x: 115.25, y: 27.1, pin: [24.3, 55.5], scale: [0.7581, 0.7364], skew: [-51.1127, 126.9391] },
    { part: pelko.longFeeler, x: 38.1, y: 90, pin: [11.7, 49.3], scale: [0.7312, 0.7631], skew: [10.4471, -170.3073] },
    ...pelko.looking({ x: 105.6, y: 113.3, pin: [108.7, 111.8], scale: [0.6845, 0.7576], skew: [-11.9111, 166.0713] }, [
      { x: 134.35, y: 75.4, pin: [35, 36.8], scale: [0.6892, 0.8044], skew: [-23.2919, 156.0907] },
      { x: 79.5, y: 92.15, pin: [34.1, 37], scale: [0.7805, 0.8532], skew: [-15.8801, 166.0724] },
    ], [
      { x: 94, y: 89.4, pin: [13.8, 20.9], scale: [0.7451, 0.7918], skew: [-21.1024, 158.8139] },
      { x: 146.85, y: 75.65, pin: [13.8, 21.1], scale: [0.7451, 0.7918], skew: [-20.8951, 159.0215] },
    ]),
    ...pelko.mouth('round', 123.5, 134.2, 20, 21, -12),
  ];
};

/**
 * The order makes the hug. Ken's arm is painted first and ends at 172, 160; Ken himself follows,
 * then Pelko over the arm, and last the fingers at 31, 196 on Pelko's far side. What lies between
 * the arm's end and the fingers is hidden behind Pelko, so he must stay after the arm and before
 * the fingers. Both figures share one set of coordinates: move Pelko and the fingers and their two
 * fold lines must go along, as must his shadow.
 */
export const Kids = drawing([-68.3, -92.4, 487.6, 474.9], () => [
  ...arm([[280, 196, 15.6], [214, 190, 14.8], [172, 160, 14]], 'open', 1),
  shadow(208.4, 346.1, 156.5, 28.6),
  ...standing(127.95, -9.9),
  ...toUs(130.2, -8.75, ken.look('front', 'calm')),
  ...glasses(223, 41.8),
  cheek(241.55, 124.9, [11.9, 9.2], -31.5689),
  cheek(356.65, 124.8, [11.9, 9.2], 20.3965),
  shadow(2.4, 337.8, 211.5, 44.7),
  ...sorryPelko(),
  [ken.skin, fingers(31, 196, 8, 1.15)], // Ken's arm reaches all the way round
  ['#C7A871', limb([[30, 191, 1], [47, 194, 2]]) + limb([[29, 200, 1], [45, 203, 2]])],
]);

/** Two have rolled and flown the farthest: one to the wall, and one hangs from the rail by its wire. Who finds them? */
const farFlung = drawing([118, 208, 700, 340], () => [
  ['#FFFFFF', 'M174 270L174 218Q174 214 179 214Q183 214 183 219', 4],
  { part: hangingSage, x: 174, y: 268, pin: [56.1, 2], turn: 5 },
  ['rgba(0,0,0,0.078)', oval(768, 535, 38, 9)], ...ball(violet, 792, 522, 33.9),
]);

/**
 * The far-flung planets come first, behind everything, and need no place because they are drawn in
 * the page's own coordinates. The children stand in front of both heaps; their origin lands at
 * 319, 310, so the fingers at 31, 196 appear near 350, 506. The words come last, over the picture.
 * Nothing here waits for a tap: the script runs on frame 0 and hands HA_Next over as a function,
 * without calling it.
 */
export const Page1 = clip({
  space: [27.4, 31.9, 937.2, 702.1],
  rows: [
    { part: farFlung },
    { part: heapWithSun, x: 842.2, y: 613.1, pin: [132.1, 77] },
    { part: heapWithRing, x: 161.35, y: 643.6, pin: [134, 96] },
    { part: Kids, x: 511, y: 493.35, pin: [192, 183.2] },
    ['#555245', sorry],
  ],
  scripts: { 0: () => PG_ReadOrHighlight(HA_Next) },
});
