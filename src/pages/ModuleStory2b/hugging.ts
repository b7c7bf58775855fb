/** Pelko snatches the rocket from under the sand, pops up with a laugh, and sits there hugging it. */
import { fingers } from '../../cast/hands.ts';
import { at, type Joint, limb, oval, put, shape } from '../../cast/kit.ts';
import {
  arm, badge, blink, cloth, collar, green, helmet, leaningSuit, leg, lid, longFeeler, looking, merryBlink, mouth, shortFeeler,
} from '../../cast/pelko/index.ts';
import { rocket } from '../../cast/things/rocket.ts';
import { clip, drawing, type Paint, type Row } from '../../stage/index.ts';

const crease = '#5E8745';

/** Only his arm looks out of the sand: the palm is behind the rocket, the fingers come over it. */
export const Pelko1b = drawing([18.1, 86, 157, 216.8], () => [
  [green, limb([[85, 298, 31], [85, 250, 28], [92, 206, 26], [98, 176, 48]], true)],
  ...rocket([18.1, 92, 157, 104], -104),
  ['rgba(51,51,51,0.298)', shape([[69.4, 275, 0], [85, 279], [99.2, 275, 0], [99.4, 292, 2], [69.4, 292, 2]])],
  [green, limb([[80, 203, 17], [71, 179, 15]]) + fingers(94, 132, 76, 1.9)],
  [crease, limb([[87.4, 132, 1], [91, 146, 2.6], [94, 158, 1]]) + limb([[102.6, 128, 1], [106.4, 142, 2.6], [110, 155, 1]])],
  ['#EDC67C', shape([[24, 298, 2], [44, 294], [58, 286], [70, 281.6], [85, 284], [100, 281], [114, 286], [130, 294], [152, 298, 2], [88, 302.8]])], // the sand that it pushed up
]);

/** Both arms round the rocket. */
const hug = (): Paint[] => {
  const near = arm([[214, 312, 25], [176, 339, 21], [134, 336, 20], [97, 296, 20]], 'grip', 1);
  return [
    ...rocket([16, 156.7, 106, 166], 10),
    [green, near.skin],
    [crease, near.lines],
    ['#919578', near.sleeve],
    [green, at(oval(0, 0, 37, 46, 0.2), 46.6, 226.3)],
    [crease, limb([[46, 219, 1.4], [54, 218, 2.6], [62, 219, 1.4]]) + limb([[46, 231, 1.4], [54, 231, 2.6], [62, 232, 1.4]])],
  ];
};
/** The same with the badge that rocks along. */
export const Pelko1d = drawing([0, 156.7, 252.5, 182.6], () => [
  { part: badge, x: 143.25, y: 317.3, pin: [13.2, 14], scale: [0.8666, 0.9782], skew: [-16.6999, 149.2108] },
  ...hug(),
]);

/** How far they lean, frame by frame: there in half a second, and back. */
const rocking = [
  0, 0.035, 0.1399, 0.3148, 0.5596, 1.7018, 2.5901, 3.2247, 3.6054, 3.7323, 3.6542, 3.42, 3.0297, 2.4832, 1.7805, 1.1395, 0.641, 0.2849, 0.0712, 0,
];
export const Pelko_Arm_Loop = clip({ frames: rocking.length, space: [54.8, 429.9, 256.9, 198.7], rows: [
  { part: Pelko1d, x: 264.2, y: 611.35, pin: [209.4, 324.8], moves: Object.fromEntries(rocking.map((turn, frame) => [frame, { turn }])) },
] });

const glass = () => helmet(
  { x: 156.7, y: 174.15, pin: [164, 151.7], scale: [0.7418, 0.8285], skew: [23.445, 28.9408] },
  { x: 156.25, y: 175.6, pin: [165.5, 151.8], scale: [0.7121, 0.7956], skew: [23.4479, 28.9532] },
  [158.824, 127.3049],
);
const laughing = (): Row[] => [
  { part: shortFeeler, x: 149.75, y: 150.5, pin: [24.3, 55.8], scale: [0.7226, 0.702], skew: [51.1111, 53.0609] },
  { part: longFeeler, x: 221.1, y: 201.65, pin: [11.4, 48.9], scale: [0.697, 0.7274], skew: [-10.4474, -9.6933] },
  ...looking({ x: 160.15, y: 228.85, pin: [109, 112], scale: [0.6525, 0.7221], skew: [11.9116, 13.9277] }, [
    { x: 128.35, y: 187.8, pin: [34.5, 37], scale: [0.6464, 0.7478], skew: [19.9058, 23.8942] },
    { x: 183.65, y: 202.5, pin: [34.2, 37], scale: [0.764, 0.8429], skew: [12.5079, 13.9166] },
  ], [
    { x: 168.55, y: 201.75, pin: [13.8, 21], scale: [0.7348, 0.7781], skew: [17.7083, 21.1885] },
    { x: 116.65, y: 190.45, pin: [13.5, 21.1], scale: [0.6967, 0.738], skew: [17.4991, 20.9837] },
  ]),
  ...mouth('laughing', 141.8, 240, -68, 46, 13),
];

export const Pelko_Pop_Head = drawing([-8, -7, 330, 365], () => [...glass(), ...laughing()]);
export const Pelko_Body_Spring = drawing([-75.8, -289.8, 319, 461.7], () => [
  [green, limb([[70, 70, 26], [16, 72, 24], [-32, 22, 20]])],
  [cloth, shape([[22, 56], [80, 40], [140, 56], [148, 102], [132, 172, 8], [32, 172, 8], [16, 102]])],
  { part: collar, x: 77.15, y: 49.9, pin: [109.7, 44.4], scale: [0.7014, 0.7686], skew: [11.5535, 11.9453] },
  { part: Pelko_Pop_Head, x: 84.2, y: -84.05, pin: [157, 174.7], scale: [0.9681, 1.1379] },
  ...hug().map(([fill, outline]): Paint => [fill, put(outline, -90, -230)]), // as he holds it when he sits
]);

/** Stretched out on the sand, the toes up. */
const lap: readonly Joint[] = [[10, 22, 44], [70, 26, 40], [104, 24, 38]];
export const PelkoSitLove = drawing([-8, -7, 330, 423.3], () => [
  [green, limb([[136, 304, 26], [82, 306, 24], [34, 256, 20]])],
  ...glass(),
  [green, at(leg(lap, 58, -72), 77.2776, 372.0978, 0, -1)],
  { part: leaningSuit, x: 136.1, y: 315.55, pin: [100.5, 55.9], scale: [0.715, 0.8579], skew: [21.0183, 9.9677] },
  [green, at(leg(lap, 58, -72), 123.5276, 389.9478, 0, -1)],
  [crease, limb([[46, 352, 1], [50, 376, 3], [60, 402, 1]])], // sets one foot off from the other
  { part: collar, x: 143.35, y: 284.35, pin: [109.6, 44.3], scale: [0.7014, 0.7686], skew: [11.5535, 11.9428] },
  ...laughing(),
]);
export const blink5 = merryBlink([0.1, 0, 111.3, 76.2], [
  { x: 29.6, y: 30.1, pin: [34.6, 37], scale: [0.6875, 0.7954], skew: [19.9061, 23.8947] },
  { x: 84.8, y: 44.8, pin: [34.2, 37], scale: [0.7914, 0.8731], skew: [12.5073, 13.9151] },
]);
export const Pelko_Sit = clip({ frames: 107, space: [-8, -7, 330, 423.3], rows: [
  { part: PelkoSitLove },
  { part: blink5, on: '67-70', x: 154.5, y: 195.8, pin: [55.7, 38.1] },
] });

const greedyEyes = [
  { x: 22.35, y: 28.75, pin: [34.9, 36.9], scale: [0.6488, 0.7506], skew: [0.6721, 4.662] },
  { x: 81, y: 25.4, pin: [34.4, 36.6], scale: [0.7825, 0.8634], skew: [-6.7252, -5.3159] },
] as const;
/** Lids for the eyes of the one who keeps the rocket to himself: shut, and lowered toward the nose. */
export const PelkoBlink3 = blink([0, 0, 105.7, 54.4], greedyEyes);
export const greedyLids = drawing([0, 0, 105.7, 54.4], () => greedyEyes.map((eye, i) => ({ part: i ? lid(0.4, 0.1) : lid(0.1, 0.4), ...eye })));
