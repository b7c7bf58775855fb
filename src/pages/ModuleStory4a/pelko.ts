/** Pelko waits for the award, then turns round with it: first his eyes are shut with pride, then his mouth is wide open. */
import { closed } from '../../cast/eyes.ts';
import { fit, put, shape } from '../../cast/kit.ts';
import {
  badge, blink, collar, face, green, helmet, keptOn, longFeeler, looking, mouth, roundEye, shortFeeler, slimSuit,
} from '../../cast/pelko/index.ts';
import { floorShadow } from '../../cast/things/shadows.ts';
import { type Clip, clip, drawing, type Place } from '../../stage/index.ts';

// ---- his legs: the first and the third while he waits, the others once he has turned

const outlines = {
  // Each outline is a function because some serve twice: near and far are drawn into the waiting
  // body and again as loose legs for the turn. The fit sizes must agree with the width and height
  // given to single below, here 64.2 by 114.5, or the leg and its space no longer match.
  near: () => fit(shape([
    [8, 4], [25, 0], [42, 5], [37, 30], [35, 56], [40, 78], [53, 87], [64, 99], [58, 114.5, 9], [12, 114.5, 11], [4, 98], [4, 74], [0, 50], [3, 26],
  ]), 0, 0, 64.2, 114.5),
  turnedNear: () => fit(shape([[34, 4], [51, 0], [68, 5], [67, 28], [67, 44], [70, 60], [62, 74.5, 11], [8, 74.5, 9], [0, 64], [10, 53], [27, 45], [34, 28]]), 0, 0, 69.9, 74.5),
  far: () => fit(shape([[2, 5], [19, 0], [36, 4], [37, 28], [42, 50], [58, 58], [76, 66], [80, 76], [70, 85, 9], [12, 85, 12], [4, 70], [6, 48], [2, 26]]), 0, 0, 79.7, 85),
  turnedFar: () => fit(shape([
    [3, 7], [18, 0], [35, 6], [47, 28], [53, 54], [52, 72], [56, 88], [48, 100.4, 10], [7, 100.4, 9], [0, 90], [7, 79], [19, 70], [20, 52], [12, 30],
  ]), 0, 0, 56.2, 100.4),
};
/**
 * The space starts at 0, 0 and is exactly as large as the fitted outline, so a pin in award.ts
 * counts from the leg's upper left corner.
 */
const single = (outline: () => string, w: number, h: number): Clip => drawing([0, 0, w, h], () => [[green, outline()]]);
/**
 * The near leg, first as he stood and then turned. award.ts squeezes the first to 0.622 of its
 * width on frame 58 and shows the second from 59.
 */
export const Pelko_Leg01 = single(outlines.near, 64.2, 114.5), Pelko_Leg02 = single(outlines.turnedNear, 69.9, 74.5);
/**
 * The far leg in the same two states, but it changes one frame earlier, on 58.
 */
export const Pelko_Leg03 = single(outlines.far, 79.7, 85), Pelko_Leg04 = single(outlines.turnedFar, 56.2, 100.4);

/**
 * Kept apart from the body because it slides along a path of its own while he turns. Its pin in
 * award.ts, 101.3 and 31.1, is exactly half of this size.
 */
export const pelkoShadow = floorShadow(202.6, 62.2);

// ---- he waits, and looks up at the card

const innerCollar = { part: collar, x: 169.6, y: 267.25, pin: [110, 44.4], scale: [0.7189, 0.7389], skew: [-11.9114, 166.0723] } as const;
/**
 * Both the waiting body and the first turning head call this, so the glass looks the same when one
 * replaces the other. The second layer is about 4 percent smaller than the first, 0.6945 against
 * 0.7236; resize them together.
 */
const glass = () => helmet(
  { x: 153.85, y: 169.45, pin: [163.3, 151.5], scale: [0.7236, 0.8081], skew: [-23.4455, 151.0605] },
  { x: 154.25, y: 171.55, pin: [165.7, 151.8], scale: [0.6945, 0.776], skew: [-23.4536, 151.0474] },
  [152, 121.25],
);
/**
 * A second collar leads this list. The inner collar is painted before the glass and this one after
 * it, so the lower edge of the helmet sits between the two.
 */
const feelers = [
  { part: collar, x: 168.1, y: 272.1, pin: [108.7, 44.8], scale: [0.6842, 0.7497], skew: [-11.5537, 168.0575] },
  { part: shortFeeler, x: 169.3, y: 134.3, pin: [24.2, 55.7], scale: [0.7048, 0.6847], skew: [-51.1139, 126.9394] },
  { part: longFeeler, x: 92.55, y: 190.95, pin: [12.1, 50.1], scale: [0.6799, 0.7095], skew: [10.4477, -170.3053] },
] as const;
/**
 * The waiting face and the shut-eyed one share this place, so his face stays still when award.ts
 * swaps the drawings on frame 55. Taking each x minus its pin, the waiting body's origin lands at
 * 482.35 + 9.45 = 491.8 and the head's at 492.2, both at y 183.85. Moving the face here moves it
 * in both.
 */
const head = { x: 155.45, y: 212.45, pin: [108.8, 111.7], scale: [0.6364, 0.7044], skew: [-11.911, 166.0744] } as const;
/**
 * The eyes are listed in the opposite order to the pupils passed below: the eye at x 186.2 comes
 * first, but its pupil at 197.1 comes second. Do not pair them by index.
 */
const eyes: readonly Partial<Place>[] = [
  { x: 186.2, y: 174.95, pin: [35.4, 36.4], scale: [0.6649, 0.7692], skew: [-19.9037, 156.1075] },
  { x: 133.5, y: 191.35, pin: [34.9, 36.8], scale: [0.7452, 0.8222], skew: [-12.5078, 166.0821] },
];

/**
 * Painted from back to front: far leg, near leg, suit, inner collar, badge, glass, outer collar
 * and feelers, then the face and mouth. The face has to follow the glass, or the helmet would
 * cover it.
 */
export const PelkoBodyWait = drawing([-8, -7, 322, 479], () => [
  [green, put(outlines.far(), 181.0956, 360.1317)],
  [green, put(outlines.near(), 108, 357.5)],
  { part: slimSuit, x: 173.95, y: 295.5, pin: [100.3, 55.7], scale: [0.7189, 0.8173], skew: [-21.9031, 166.0723] },
  innerCollar,
  { part: badge, x: 207.8, y: 300.75, pin: [13.5, 14.2], scale: [0.8286, 0.9754], skew: [16.5903, 27.0926] },
  ...glass(),
  ...feelers,
  ...looking(head, eyes, [
    { x: 146.35, y: 194.3, pin: [14.1, 20.7], scale: [0.7168, 0.759], skew: [-17.7111, 158.8138] },
    { x: 197.1, y: 178.6, pin: [13.2, 20.8], scale: [0.7166, 0.7591], skew: [-17.4997, 159.0153] },
  ]),
  ...mouth('talking', 178, 227.4, 22, 18, -14),
]);
/**
 * The lids have coordinates of their own and are 5 to 7 percent larger than the eyes they cover.
 * Pelko1 sets them down so that the first lands at about 194.9, 182.9, within one unit of the open
 * eye at 195.65, 183.3. If the eyes move, this drawing or its row has to follow.
 */
export const PelkoBlink1 = blink([0, 0.1, 109.4, 78.4], [
  { x: 78.25, y: 30.95, pin: [35.3, 36.5], scale: [0.7102, 0.8216], skew: [-19.9042, 156.106] },
  { x: 25.65, y: 47.3, pin: [35.1, 36.8], scale: [0.7839, 0.865], skew: [-12.5073, 166.0811] },
], '#80B157');
export const Pelko1 = clip({ frames: 111, space: [1.5, 1.4, 322, 479], rows: [
  { part: PelkoBodyWait, x: 162.65, y: 244.35, pin: [153.2, 236] },
  { part: PelkoBlink1, on: '42-45', x: 171.25, y: 191.15, pin: [54.6, 39.2] },
] });

// ---- he turns round

export const Pelko_Head_Turn01 = drawing([-8, -7, 322, 356], () => [
  innerCollar,
  ...glass(),
  ...feelers,
  { part: face, ...head },
  ...eyes.flatMap((eye) => closed(roundEye, '#7BA842', eye)),
  ...mouth('smiling', 186, 225.4, 45.7, 18.9, -10),
]);

/**
 * The 6 here and the "frame: 6" in the row that uses this mouth are the same frame number, so
 * change both together.
 */
export const pelko_mouth = keptOn(6, () => mouth('laughing', 34.3, 22.9, 96.4, 58));
/**
 * This head looks the other way and shares no places with the one before it; changes to head, eyes
 * or glass above do not reach it. award.ts shows it from frame 74, when the shut-eyed head ends.
 */
export const Pelko_Head_Turn02 = drawing([-8, -7, 309, 358], () => [
  ...helmet(
    { x: 146.15, y: 171.35, pin: [163.8, 152.7], scale: [0.6822, 0.798], skew: [26.0858, 33.6325] },
    { x: 146.1, y: 171.85, pin: [164.7, 152.1], scale: [0.655, 0.7662], skew: [26.0849, 33.6305] },
    [149.65, 119.25],
  ),
  { part: shortFeeler, x: 203.25, y: 141.85, pin: [24.4, 55.4], scale: [0.7512, 0.7297], skew: [-8.1118, 169.9388] },
  { part: longFeeler, x: 91.2, y: 143.6, pin: [11.2, 49.5], scale: [0.7245, 0.7561], skew: [70.9398, -109.8103] },
  { part: collar, x: 148.55, y: 263.6, pin: [108.7, 44.8], scale: [0.6842, 0.7497], skew: [-11.5537, 168.0575] },
  ['#FFFFFF', shape([[212, 240], [217, 256], [208, 280], [178, 299], [138, 303], [100, 295], [84, 276], [90, 262], [150, 270]])], // down to where the glass ends
  ...looking({ x: 143.7, y: 194.85, pin: [108.7, 111.8], scale: [0.6782, 0.7507], skew: [4.9666, 6.9832] }, [
    { x: 90.95, y: 165, pin: [34.4, 37.2], scale: [0.6336, 0.6991], skew: [4.7404, -176.6701] },
    { x: 145.8, y: 166.8, pin: [34.6, 37.2], scale: [0.715, 0.7889], skew: [4.7398, -176.671] },
  ], [
    { x: 136.15, y: 171.9, pin: [13.9, 20.9], scale: [0.628, 0.665], skew: [-2.7486, 0.7295] },
    { x: 82.9, y: 168.95, pin: [13.7, 20.9], scale: [0.6279, 0.6651], skew: [-2.9561, 0.5263] },
  ]),
  { part: pelko_mouth, frame: 6, x: 113, y: 211.8, pin: [30.3, 15.1], scale: 0.858 },
]);
/**
 * Only the suit and the badge, since award.ts moves head, arms and legs in rows of their own. The
 * collars belong to the heads and travel with them.
 */
export const Body_Turn02 = drawing([8.3, -10.8, 158.6, 166.7], () => [
  { part: slimSuit, x: 84.4, y: 44.4, pin: [100.6, 55.8], scale: [0.7303, 1.0325], skew: [4.1255, 2.6981] },
  { part: badge, x: 96.25, y: 72.25, pin: [13.4, 14.2], scale: [0.7174, 0.9574], skew: [12.4833, 26.6969] },
]);
