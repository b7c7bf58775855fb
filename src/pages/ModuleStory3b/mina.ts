/** Mina beats the drum, both sticks at once. */
import { blush, childEar, childFace } from '../../cast/children/face.ts';
import * as mina from '../../cast/children/mina.ts';
import { fingers } from '../../cast/hands.ts';
import { fit, limb, oval, put, shape } from '../../cast/kit.ts';
import { drum, drumstick } from '../../cast/things/drum.ts';
import { clip, drawing, type Pair } from '../../stage/index.ts';
import { loud, onTheBeat } from './loud.ts';
import { type Beat, sway } from './swaying.ts';

/**
 * These colour the arms and the hands on the sticks; the neck in girl_01_torso takes mina.skin, so
 * a new skin tone has to be set in both places.
 */
const skin = '#F7D79B', creases = '#CCB588';

/**
 * The green piece is fitted from y 47 down to 82.3 while the white top reaches to 52, so they
 * overlap by about 5 units and no gap opens between them.
 */
export const girl_01_torso = drawing([0, 0, 73.8, 82.3], () => [
  [mina.skin, shape([[26, 0, 3], [48, 0, 3], [50, 12], [37, 17], [24, 12]])],
  ['#FFFFFF', shape([[20, 13], [37, 17], [54, 13], [62, 24], [64, 52, 3], [10, 52, 3], [12, 24]])],
  ['#75AE30', fit(shape([[10, 47, 4], [37, 50], [64, 47, 4], [74, 74, 8], [37, 82], [0, 74, 8]]), 0, 47, 73.8, 35.3)],
]);
/**
 * Serves the layers of the head and the loud mouth in Kid2 alike, so the wide mouth stays over the
 * painted one.
 */
const face = { x: 88, y: 72, scale: 0.47, turn: -5.5, pin: [156, 131] } as const;
/** Head, top and drum sway as one. */
export const girl01_head = drawing([0, 0, 175.8, 214.3], () => {
  // Takes scale and tilt from the face; place and pin are overridden after the spread and must
  // stay behind it. The mirrored ear also reverses the turn, 5.5 against the -5.5 of the face.
  const ear = { part: childEar, ...face };
  return [
    { part: mina.bunchesBehind.front, ...face },
    { part: childFace, ...face },
    { part: mina.hair.front, ...face },
    { ...ear, x: 11, y: 89, skew: [0, 180], turn: 5.5, pin: [17.6, 25.5] },
    { ...ear, x: 166, y: 74, pin: [17.6, 25.5] },
    { part: mina.ribbons.front, ...face },
    { part: blush, x: 129.3, y: 90.85, scale: 0.6654, turn: 18.204, pin: [11.9, 9.2], alpha: 0.5898 },
    { part: mina.look('front', 'singing', 'round'), ...face },
    { part: blush, x: 42.05, y: 99.2, scale: 0.6655, turn: -18.248, pin: [12.1, 9.3], alpha: 0.5898 },
    { part: girl_01_torso, x: 96.1, y: 196.5, turn: -7.957, pin: [35, 65.7] },
    { part: drum, x: 92.7, y: 170.7, turn: -7.957, pin: [44.4, 35.5] },
  ];
});
/**
 * Kid2 scales this drawing by 0.8385 once more, so the near leg ends at about 0.70 of its size.
 * Its tilt of 0.4473 is cancelled there by a turn of -0.4473.
 */
export const Girl02_Leg = drawing([-59.8, 0, 123.9, 105.1], () => [
  { part: mina.farLeg },
  { part: mina.nearLeg, x: -36.4, y: 58.3, scale: 0.8385, skew: [0.4473, -179.5527], pin: [33.6, 52.8] },
]);

/**
 * One drawing serves both arms, the other being mirrored in Kid2. The disc at the shoulder has its
 * middle near the point the arm is pinned by, so it stays put while the arm turns.
 */
export const girl01_left_arm = drawing([0, 0, 85.8, 28.1], () => [
  [skin, limb([[10, 8, 14], [42, 21, 13], [76, 6, 11]])],
  ['#F9D79F', oval(2, 0, 17, 17)],
]);
/**
 * The stick is painted first and the palm, thumb and fingers over it, which makes the fist close
 * round it.
 */
export const girl01_drum_hand_01_drumming = drawing([0, 0, 92.7, 26.9], () => [
  ['#CB8958', put(drumstick(), 15, 1, 25, 1.1, 0.95)],
  [skin, oval(6, 0, 22, 22, 0.2) + limb([[20, 16, 8], [34, 14, 6.6]])], // the thumb lies along the stick
  [skin, fingers(16, 6, 90, 0.86)],
  [creases, [12.6, 19.4].map((x) => limb([[x, 5, 1], [x, 16, 1.8]])).join('')],
]);
/** The stroke lasts a frame, then the stick springs up and waits. */
export const girl01_drum_hand_01 = clip({ frames: 30, rows: [{
  part: girl01_drum_hand_01_drumming, x: 21.2, y: 12.7, pin: [21.2, 12.7],
  moves: Object.fromEntries([0, 14].flatMap((beat) => [0, -19.8102, -31.6964, -35.6584].map((turn, i) => [beat + i, { turn }]))),
}] });

/** Her other side: mirrored, and turned by so much. */
const mirrored = (x: number, y: number, turn: number, pin: Pair): Beat => [x, y, 0, { skew: [turn, turn + 180], pin }];
/**
 * Each mirrored beat carries its pin along, so the row of the mirrored arm in Kid2 names none
 * itself.
 */
const shoulder = [10.2, 7.8] as const;

/**
 * Spread into the head and the loud mouth. As top and drum are part of girl01_head, the drum
 * follows this sway too.
 */
const body = { pin: [86.5, 132.8], ...sway([55.5, 81, -7.1702], [63.05, 80.1, 1.7954], [71.55, 79.2, 12.5502], [63.55, 80.1, 2.5471]) } as const;

/**
 * The arms come before the head, so top and drum cover them, and the hands come last, over the
 * drum. The strokes on frames 0 and 14 fall together with the opening of the loud mouth, and
 * keepTime adds no extra frame on those two; shifting the strokes means changing all three places.
 * The mirrored hand shifts its pin slightly from beat to beat, which is why Beat can hold a pin.
 */
export const Kid2 = clip({ frames: 30, space: [-42.2, -68.1, 221.6, 283], rows: [
  { part: Girl02_Leg, still: true, x: 98.95, y: 170.85, scale: 0.8385, turn: -0.4473, pin: [33.1, 52.8] },
  { part: girl01_left_arm, still: true, ...sway(
    mirrored(51.4, 94.55, -17.7192, shoulder), mirrored(56.8, 92.7, -8.5336, shoulder), mirrored(63, 90.7, 2.0016, shoulder), mirrored(57.25, 92.6, -7.7803, shoulder)) },
  { part: girl01_left_arm, still: true, pin: [10.1, 7.9], ...sway([71.4, 93.7, -2.7209], [76.45, 94.95, 6.2842], [82.15, 96.6, 16.9994], [76.8, 95.1, 7.0374]) },
  { part: girl01_head, still: true, ...body },
  { part: loud('singing', 'front', [1.2, 1.15], face), ...onTheBeat, ...body },
  { part: girl01_drum_hand_01, ...sway(
    mirrored(127.7, 80.8, -22.3831, [28.6, 12.3]), mirrored(131.8, 99.1, -13.2689, [27.9, 10.5]), mirrored(136.75, 111, -2.6623, [27.9, 10.4]),
    mirrored(132.15, 100, -12.515, [27.9, 10.5]), mirrored(128.45, 89.55, -22.3831, [27.4, 11.4])) },
  { part: girl01_drum_hand_01, pin: [75.4, 6.4], ...sway([40.2, 110.65, 1.0282], [43.35, 106.6, 10.0393], [47.05, 102, 20.749], [43.55, 106.4, 10.7913]) },
] });
