/** Pelko draws, and is pleased with his sheet of paper; then he sees that his pen is gone. */
import { fingers } from '../../cast/hands.ts';
import { at, limb, oval, put, shape } from '../../cast/kit.ts';
import {
  arm, badge, blink, collar, crease, face, green, helmet, keptOn, longFeeler, looking, mouth, shortFeeler, sleeve, slimSuit, stridingLeg, tongueTip,
} from '../../cast/pelko/index.ts';
import { type Box, clip, drawing, inPlace, type Row } from '../../stage/index.ts';
import { Alien_Eyeball } from './eye.ts';

/**
 * The darker paperBehind shows as an edge under the sheet in pelkoPaperArmBack. Pencil lines are
 * drawn in proportion to the planet: at size 50 the outline is 50 / 15, about 3.3 wide, and at
 * size 26 about 1.7.
 */
const paper = '#EAEDE2', paperBehind = '#D4DBC4', pencil = '#A9AD9C';

/** His planet, which waits for its green. */
const sketch = (x: number, y: number, size: number): Row[] =>
  [[pencil, at(oval(0, 0, size, size), x, y), size / 15], [pencil, at(oval(0, 0, size * 1.7, size * 0.4), x, y, -16), size / 17]];

// ---- what both poses share: all but head and arms

const figure = (): Row[] => [
  ...helmet(
    { x: 118.15, y: 137.05, pin: [164.1, 152.6], scale: [0.7098, 0.7853], skew: [1.0421, 171.4773] },
    { x: 118.05, y: 137.85, pin: [165, 152.3], scale: [0.6815, 0.7541], skew: [1.0412, 171.4724] },
    [122.0048, 109.5862],
  ),
  { part: badge, x: 96.15, y: 284.75, pin: [13.4, 14.1], scale: 0.7571, skew: [-21.9845, 158.0155] },
  { part: stridingLeg, x: 156.4, y: 350.85, pin: [50, 24.9], scale: [0.6262, 0.7334], skew: [-1.2113, 173.2819] },
  { part: stridingLeg, x: 102, y: 380.45, pin: [49.9, 25], scale: [0.6262, 0.7334], skew: [-1.2113, 173.2819] },
  { part: slimSuit, x: 118.5, y: 271.05, pin: [100.7, 55.8], scale: [0.737, 0.8378], skew: [-21.9049, 166.0702] },
];
/**
 * What the two poses have in common has no y; each pose adds its own after the spread, 157.9 when
 * he is calm and 163.1 when he starts. The const assertion keeps pin and scale as pairs; without
 * it they would widen to number[].
 */
const nearEye = { x: 114.4, pin: [34.8, 37.1], scale: [0.7805, 0.8532], skew: [-6.5663, 175.3903] } as const;
/**
 * In both poses this eye sits 6.2 higher than the near one, 151.7 against 157.9 and 156.9 against
 * 163.1. The lids count on that distance.
 */
const farEye = { x: 173.15, pin: [34.6, 37.1], scale: [0.6453, 0.753], skew: [-13.9749, 165.4075] } as const;
const nearPupil = { pin: [14.1, 20.9], scale: [0.7451, 0.7919], skew: [3.2146, -176.8692] } as const;
/**
 * The calm pose writes its own pin after spreading this, and the later value wins: 14.1 instead of
 * 14. Put before the spread, it would be lost.
 */
const farPupil = { pin: [14, 21.2], scale: [0.6976, 0.7413], skew: [3.4221, -176.6621] } as const;
/**
 * The head drops by 1.3 from the calm pose to the startled one, but the eyes by 5.2, so they sit
 * lower in the startled face.
 */
const head = { x: 110.3, pin: [108.8, 111.9], scale: [0.6845, 0.7576], skew: [-3.699, 174.2837] } as const;
/**
 * One pair of lids fits both poses because it keeps the distances of the eyes: 79.85 - 21.1 =
 * 58.75 across, like 173.15 - 114.4, and 27.6 - 21.4 = 6.2 in height. Each scale is about 0.02
 * larger than its eye's, so the lid covers the whole eyeball. Move an eye and its lid has to move
 * too.
 */
const lids = (space: Box) => blink(space, [
  { ...nearEye, x: 21.1, y: 27.6, scale: [0.8, 0.873] }, { ...farEye, x: 79.85, y: 21.4, scale: [0.665, 0.773] },
], '#73AA46');

// ---- he holds his paper and looks at it, the tip of his tongue out

export const pelkoBodyIdle = drawing([-8, -7, 251, 450.4], () => [
  ...figure(),
  { part: collar, x: 116.2, y: 242.1, pin: [109.5, 44.1], scale: [0.7371, 0.7576], skew: [-8.166, 169.8165] },
  { part: shortFeeler, x: 155.9, y: 94.65, pin: [24.2, 55.9], scale: [0.758, 0.7364], skew: [-16.1668, 161.8842] },
  { part: longFeeler, x: 47, y: 143.55, pin: [11.4, 49.4], scale: [0.7312, 0.7631], skew: [10.3994, -170.3517] },
  ...looking({ ...head, y: 180.7 }, [{ ...farEye, y: 151.7 }, { ...nearEye, y: 157.9 }],
    [{ ...nearPupil, x: 120.65, y: 166.8 }, { ...farPupil, x: 176.7, y: 160.25, pin: [14.1, 21.2] }], face, Alien_Eyeball),
  ...tongueTip(110, 214, 12),
  ...mouth('smiling', 130, 204, 66, 16, -6),
]);
/**
 * It cannot be declared as blink, because that name is taken by the imported function which lids
 * calls; the export below gives it the outside name.
 */
const idleBlink = lids([-0.7, -0.5, 102.6, 54.7]);
export { idleBlink as blink };
/**
 * The lids land on the eyes through the pin: 144.2 - 50.9 + 21.1 = 114.4 and 157 - 26.7 + 27.6 =
 * 157.9, the place of the near eye. He blinks once in 88 frames, for the four frames from 51 to
 * 54.
 */
export const Alien_holding_paper_body = clip({ frames: 88, space: [-8, -7, 251, 450.4], rows: [
  { part: pelkoBodyIdle, x: 117.8, y: 221.7, pin: [117.8, 221.7] },
  { part: idleBlink, on: '51-54', x: 144.2, y: 157, pin: [50.9, 26.7] },
] });

/**
 * The creases are painted after the sleeve here, so they show on top of it; the angry arms do it
 * the other way round.
 */
export const pelkoPaperArmFront = drawing([0, 0, 218.1, 62.7], () => {
  const { skin, lines, sleeve: cap } = arm([[16, 30, 25], [92, 48, 23], [176, 30, 20]], 'grip', -1);
  return [[green, skin], [sleeve, cap], [crease, lines]];
});
/**
 * The order makes him hold the sheet: the hand goes under the paper, and the fingers are painted
 * last, over its edge. Because paper and drawing belong to the arm, they swing with it in Pelko2.
 */
export const pelkoPaperArmBack = drawing([0, 0, 181.3, 188.4], () => {
  const { skin, sleeve: cap } = arm([[14, 84, 22], [52, 94, 21], [88, 82, 19]], 'grip', 1);
  const sheet = shape([[84, 8, 2], [130, 14], [181, 0, 2], [163, 108], [174, 178, 2], [126, 188], [76, 180, 2], [84, 96]]);
  return [
    [green, skin], [sleeve, cap],
    [paperBehind, put(sheet, 3, 4)], [paper, sheet], ['#CCCCCC', sheet, 1],
    ...sketch(129, 59, 50),
    [green, fingers(82, 84, 8, 0.9)],
  ];
});
export const Alien_holding_paper_front_Arm = inPlace(pelkoPaperArmFront, 109, 31.3), Alien_holding_paper_back_Arm = inPlace(pelkoPaperArmBack, 90.7, 94.2);
/**
 * Both arms swing on the same beats and finish as they began, with turn 0 at frame 29, so the loop
 * closes without a jump. The pins lie near the shoulders, which is why the hands travel and the
 * shoulders stay. The halfway poses ease in and the outer ones ease out, so a swing gathers speed
 * and then slows: the back arm goes from 0 through 2.5 to 6.2 degrees. The body stands between the
 * arms in the list, one arm behind it and one before.
 */
export const Pelko2 = clip({ frames: 30, space: [-6.9, -7, 338.7, 450.4], rows: [
  { part: Alien_holding_paper_back_Arm, x: 158.5, y: 234.35, pin: [15.7, 80.2], moves: {
    '0-6': { x: 158.55, scale: 0.9999, turn: 2.5409, ease: 'in' },
    '6-14': { x: 158.5, y: 234.3, pin: [15.7, 80.1], scale: 1, turn: 6.2125, ease: 'out' },
    '14-21': { x: 158.6, y: 234.4, pin: [15.8, 80.2], scale: 0.9998, turn: 3.2668, ease: 'in' },
    '21-29': { x: 158.5, y: 234.35, pin: [15.7, 80.2], scale: 1, turn: 0, ease: 'out' },
  } },
  { part: Alien_holding_paper_body, x: 133.9, y: 400.7, pin: [132.8, 400.7] },
  { part: Alien_holding_paper_front_Arm, x: 93.5, y: 281.1, pin: [1.1, 32.3], moves: {
    '0-6': { y: 281.2, pin: [1.1, 32.4], scale: 0.9999, turn: 1.7936, ease: 'in' },
    '6-14': { x: 93.55, y: 281.05, pin: [1.1, 32.2], scale: 1, turn: 4.4878, ease: 'out' },
    '14-21': { x: 93.5, y: 281, scale: 0.9999, turn: 2.2863, ease: 'in' },
    '21-29': { y: 281.1, pin: [1.1, 32.3], scale: 1, turn: 0, ease: 'out' },
  } },
] });

// ---- he starts, and his mouth pops open

export const ShockedBodySprite = drawing([-8, -7, 251, 450.4], () => {
  // The first row that looking gives back is taken as the bare head and the rest as eyes and
  // pupils. They are split so that the long feeler can go between them, which works only while the
  // head comes first.
  const [bare, ...eyes] = looking({ ...head, y: 182 }, [{ ...farEye, y: 156.9 }, { ...nearEye, y: 163.1 }],
    [{ ...nearPupil, x: 125.95, y: 163.95 }, { ...farPupil, x: 180.05, y: 157.9 }], face, Alien_Eyeball);
  // The long feeler is painted over the head but under the eyes; in the calm pose both feelers are
  // behind the head. The exclamation mark only quiets the type check, and an empty list from
  // looking would still put undefined among the rows.
  return [
    ...figure(),
    { part: collar, x: 116.8, y: 244.1, pin: [109.4, 44.1], scale: [0.7371, 0.7576], skew: [-8.166, 169.8165] },
    { part: shortFeeler, x: 133.55, y: 93.35, pin: [24.2, 55.9], scale: [0.758, 0.7364], skew: [-16.1668, 161.8842] },
    bare!,
    { part: longFeeler, x: 55.2, y: 147.85, pin: [11.4, 49.4], scale: [0.7312, 0.7631], skew: [10.3994, -170.3517] },
    ...eyes,
  ];
});
/**
 * The same lids as in idleBlink. The startled eyes are 5.2 lower, so Alien_shocked_body puts them
 * at 162.2 instead of 157.
 */
export const Alien_shocked_blink = lids([-0.3, -0.2, 102.4, 53.9]);
export const shockedMouth1 = drawing([-1, -1, 45.5, 13.9], () => mouth('drooping', 21.7, 5.9, 44, 10));
/**
 * The 2 given here is the frame that Alien_shocked_mouth asks for, so the two numbers belong
 * together.
 */
export const pelko_mouth = keptOn(2, () => mouth('gasping', 39, 26, 56, 48, -6));
export const Alien_shocked_mouth = drawing([0, 0.7, 44.6, 20.3], () => [{ part: pelko_mouth, frame: 2, x: 30.4, y: 3.2, pin: [30.3, 15], skew: [-5.9998, 174.0002] }]);
/**
 * The closed mouth leaves after frame 6 and the open one comes at 7, with no gap and no overlap;
 * the blink ends at 6 as well. The mouth then pops frame by frame: its height goes from 0.58 to
 * 1.14, 1.33, 1.06 and 0.97, and stays there from 11 on. Where y jumps, the pin jumps too, so the
 * upper lip hardly moves: 208.35 - 10.7 × 1.1438 is about 196.1, and 201.05 - 4.3 × 1.3323 about
 * 195.3.
 */
export const Alien_shocked_body = clip({ frames: 50, space: [-8, -7, 251, 450.4], rows: [
  { part: ShockedBodySprite, x: 117.8, y: 221.7, pin: [117.8, 221.7] },
  { part: shockedMouth1, on: '0-6', x: 140.95, y: 203.2, pin: [21.7, 5.9] },
  { part: Alien_shocked_mouth, on: '7-49', x: 140.45, y: 201.05, pin: [21.8, 4.3], scale: [1.0015, 0.5783], skew: [0, -3.1076], moves: {
    8: { x: 141.9, y: 208.35, pin: [22.3, 10.7], scale: [1.0004, 1.1438], skew: [3.9161, 3.1391] },
    9: { x: 142.4, y: 201.05, pin: [21.7, 4.3], scale: [1, 1.3323], turn: 5.2215, skew: [0, 0] },
    10: { x: 141.35, y: 207.8, pin: [22.3, 10.7], scale: [1.0001, 1.0633], turn: 1.3054 },
    11: { x: 140.45, y: 201.05, pin: [21.8, 4.3], scale: [1.0001, 0.9736], turn: 0 },
  } },
  { part: Alien_shocked_blink, on: '3-6', x: 144.2, y: 162.2, pin: [50.9, 26.7] },
] });

/**
 * Both arms are in one drawing because both hands hold the same sheet and must not drift apart.
 * The paper lies over the hands, and the fingers are painted last to close round its edges.
 */
export const pelko_arms_holding_paper = drawing([0, 0, 155.6, 146], () => {
  const near = arm([[16, 24, 25], [13, 68, 24], [38, 82, 21]], 'grip', -1), far = arm([[134, 12, 22], [139, 54, 22], [118, 70, 19]], 'grip', 1);
  // he clutches it so hard that it creases
  const sheet = shape([[38, 34, 2], [80, 42], [124, 24, 2], [112, 50], [110, 70], [118, 84], [128, 104, 2], [86, 107], [44, 114, 2], [52, 98], [54, 82], [50, 62]]);
  // Each crease starts 4 wide near a hand and thins to 1 towards the middle, as at 66, 82 to 80,
  // 76, so the pull seems to come from the fingers. The four paths are joined into one string and
  // share a colour.
  const creases = limb([[66, 82, 4], [80, 76, 1]]) + limb([[64, 92, 4], [82, 98, 1]]) + limb([[102, 66, 4], [90, 58, 1]]) + limb([[102, 76, 4], [88, 80, 1]]);
  return [
    [green, near.skin + far.skin], [paper, sheet], ['#CCCCCC', sheet, 1], ...sketch(84, 60, 26), ['#CCCCCC', creases], [sleeve, near.sleeve + far.sleeve],
    [green, fingers(50, 87, -10, 0.9) + at(fingers(0, 0, 190, 0.8), 118, 77)],
  ];
});
/**
 * The second name wraps the first, so they must stay in this order: constants in one statement are
 * set from left to right. The numbers are half of 155.6 and of 146.
 */
export const pelkoShockedArms = inPlace(pelko_arms_holding_paper, 77.8, 73), Alien_shocked_arms = inPlace(pelkoShockedArms, 77.8, 73);
/**
 * Body and arms share their beats: he is squashed until frame 3, straight at 6, and sinks a little
 * until 12, then holds still. The body clip has 50 frames too, and its mouth opens at 7, just
 * after he has straightened up. Change these beats and the mouth and blink in Alien_shocked_body
 * need to follow.
 */
export const Pelko3 = clip({ frames: 50, space: [-8, -13.8, 276.1, 450.4], rows: [
  { part: Alien_shocked_body, x: 129, y: 215.1, pin: [117.8, 221.7], skew: [2.9861, 2.9861], moves: {
    '0-3': { x: 128.25, y: 221.3, pin: [117.7, 221.7], scale: [1.0243, 0.9728], skew: [3.1444, 2.8358], ease: 'out' },
    '3-6': { x: 117.8, y: 214.9, pin: [117.8, 221.7], scale: 1, skew: [0, 0], ease: 'out' },
    '6-12': { x: 118.9, y: 215.65, scale: [1.0026, 0.997], skew: [0.2543, 0.2543], ease: 'out' },
  } },
  { part: Alien_shocked_arms, x: 86.75, y: 266.65, pin: [16.4, 23.8], scale: [1.045, 1.0014], skew: [-5.7492, -2.7402], moves: {
    '0-3': { x: 81.2, y: 273.35, pin: [16.5, 23.7], scale: [1.0753, 0.9772], skew: [14.0467, 8.5654], ease: 'out' },
    '3-6': { x: 77.65, y: 268.5, pin: [16.4, 23.7], scale: 1, skew: [0, 0], ease: 'out' },
    '6-12': { x: 78, y: 269.1, pin: [16.5, 23.7], scale: [1.0083, 0.9974], skew: [1.5158, 0.7994], ease: 'out' },
  } },
] });
