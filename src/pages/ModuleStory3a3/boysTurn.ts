/** Omar and Ken have looked at Pelko; now they turn round to Greta, one two frames after the other. */
import * as ken from '../../cast/children/ken.ts';
import * as omar from '../../cast/children/omar.ts';
import { Glasses_Kid_Arms_Top, Glasses_Kid_Back_Arm } from '../../cast/lunch/ken.ts';
import { Glasses_Kid_Head, Glasses_Kid_Head_Concerned } from '../../cast/lunch/kenWorried.ts';
import { Boy01_Arms_top, Boy01_Back_Arm } from '../../cast/lunch/omar.ts';
import { Boy01_Head, Boy01_Head_Concerned } from '../../cast/lunch/omarWorried.ts';
import { Shad } from '../../cast/lunch/shadows.ts';
import { childsBowl } from '../../cast/things/bowl.ts';
import { type Clip, type Cue, drawing, type Move, type Pair, type When } from '../../stage/index.ts';

type Boy = typeof ken | typeof omar;
type Moves = Readonly<Record<When, Move>>;
/** Moves told from the frame at which somebody begins to turn. */
const from = (start: number, moves: Moves): Moves => Object.fromEntries(Object.entries(moves)
  .map(([when, move]) => [when.split('-').map((frame) => Number(frame) + start).join('-'), move]));

const mirrored = { skew: [0, 180], still: true } as const;

/** The shadow and both legs: they lift, swing over and come down the other way round. The legs of the second boy stand `dx` further on. */
const legs = (start: number, far: Clip, near: Clip, dx: number, shadow: readonly [number, number, number], [down, round]: readonly [number, number], arrives: Move['ease'] = 0): Cue[] => [
  { part: Shad, x: shadow[0], y: 628.4, pin: [78.3, 14.3], scale: [0.8672, 1], moves: from(start, { '0-5': { x: shadow[1], ease: 'in' }, '5-10': { x: shadow[2], ease: 'out' } }) },
  { part: far, x: 577.9 + dx, y: 580.35, pin: [33.4, 52.3], scale: 1.0638, ...mirrored, moves: from(start, {
    '0-4': { x: 558.95 + dx, y: 574.6, scale: [1.0638, 1.1221], skew: [-13.2585, 194.9988], ease: 'in' },
    5: { x: 555.95 + dx, y: 571.65, skew: [-28.2573, 179.9992] },
    '5-8': { x: 528.35 + dx, y: 578.7, scale: [0.9283, 1.0638], skew: [-14.9998, 164.9998], ease: 'out' },
    9: { x: 524.3 + dx, y: 580.3, scale: [0.8171, 1.0768], skew: [-8.9054, 179.9989] },
    10: { x: 538.95 + dx, y: 580.35, scale: [0.9804, 1.0638], skew: [0, 0] },
  }) },
  { part: near, x: 598.65 + dx, y: 585.4, pin: [33.1, 52.1], scale: 1.0638, ...mirrored, moves: from(start, {
    '0-3': { x: 558.05 + dx, y: 565.45, skew: [29.9991, 209.9991], ease: 'in' },
    '3-6': { x: down, y: 580.35, scale: [0.8471, 1.0638], skew: [0, 180] },
    7: { x: round, y: 585.4, scale: [0.9498, 1.0638], skew: [0, 0] },
    8: { x: 534.15 + dx, scale: 1.0638 },
    '8-10': { x: 517.15 + dx, ease: arrives },
  }) },
];
/** Half-way round his elbows are out, one hand on either side of the bowl: the bowl goes ahead of him, he is `dx` from its middle. */
const swinging = ({ arm }: Boy, dx: number) => drawing([-80, -75, 160, 100], () => [
  ...arm([[dx - 25, -60, 15], [dx / 2 - 55, -32, 14], [-44, -14, 11.6]], 'grip', 1),
  ...arm([[dx + 25, -60, 15], [dx / 2 + 55, -32, 14], [44, -14, 11.6]], 'grip', -1),
]);
/** His hands with the bowl, by where they are on the way; for two frames they swing over on both sides of it. */
const arms = (
  start: number, boy: Boy, part: Clip, y: number, [held, squashed, back, settled]: readonly [number, Pair, number, number], bowl: readonly [x: number, then: number], there: Move,
): Cue[] => [
  { part, on: [`0-${start + 4}`, `${start + 7}-178`], x: held, y, pin: [141.9, 0], still: true, moves: from(start, {
    '0-4': { x: squashed[0], y: squashed[1], scale: [0.8688, 1], skew: [0, 13.4676], ease: 'in' },
    7: { x: back, y, scale: [0.95, 1], skew: [0, 162.2702] },
    '7-10': { x: settled, ...there },
  }) },
  { part: childsBowl, on: `${start + 5}-${start + 6}`, x: bowl[0], y: y + 70.7, pin: [42, 25.4], moves: from(start, { 6: { x: bowl[1] } }) },
  ...[2.4, -25].map((dx, i): Cue => ({ part: swinging(boy, dx), on: start + 5 + i, x: bowl[i]!, y: y + 70.7 })),
];

export const omarTurns: readonly Cue[] = [
  ...legs(37, omar.shortFarLeg, omar.shortNearLeg, 0, [590.6, 558.6, 526.6], [512.2, 540.6]),
  { part: Boy01_Back_Arm, x: 571.7, y: 513.2, pin: [26.4, 42.9], moves: {
    '37-41': { x: 556.7, scale: [0.6584, 1], ease: 'in' }, 43: { x: 542.15, y: 504.85, scale: [0.9194, 1], skew: [0, -168.0886] },
  } },
  { part: omar.body, x: 606.8, y: 506.4, pin: [26.8, 45.7], scale: 1.2825, skew: [0, 180], moves: { '37-42': { x: 556.85, ease: 'in' }, '42-47': { x: 506.9, y: 506.35, ease: 'out' } } },
  ...arms(37, omar, Boy01_Arms_top, 452.7, [644.35, [601, 453.3], 500.35, 462.35], [554.55, 564.05], { scale: 1, skew: [0, 180] }),
  { part: Boy01_Head, on: '0-43', x: 601, y: 359.45, pin: [112.7, 94.2], moves: { '37-42': { x: 566.5, y: 350.1, ease: 'in' }, '42-43': { x: 551.3, y: 350.3 } } },
];
/** Seen before Ken: he stands nearer to us. */
export const omarLooksRound: Cue = { part: Boy01_Head_Concerned, on: '44-178', x: 540.8, y: 359.45, pin: [112.7, 94.2], skew: [0, 180], moves: { '44-47': { x: 515.8 } } };

export const kenTurns: readonly Cue[] = [
  ...legs(39, ken.shortFarLeg, ken.shortNearLeg, 128, [726.6, 689.6, 652.6], [645.2, 671.6], 'out'),
  { part: Glasses_Kid_Back_Arm, x: 702.4, y: 505.65, pin: [29.2, 43.2], moves: {
    '39-43': { x: 682.4, scale: [0.6906, 1], ease: 'in' }, '45-49': { x: 679.95, y: 505.15, scale: [0.8665, 1.024], skew: [-12.4283, 180], ease: 'out' },
  } },
  { part: ken.body, x: 738.15, y: 510.55, pin: [26.8, 44.5], scale: 1.2596, moves: { '39-44': { x: 688.1, ease: 'in' }, '44-49': { x: 638.15, ease: 'out' } } },
  ...arms(39, ken, Glasses_Kid_Arms_Top, 454.7, [775.35, [732, 455.2], 631.35, 593.35], [685.55, 695.05], { scale: [0.9797, 1], skew: [0, 177.5792], ease: 'out' }),
  { part: Glasses_Kid_Head, on: '0-45', x: 732.5, y: 361.2, pin: [116.8, 97.4], moves: { '39-45': { x: 672.5, y: 355.2, ease: 'in' } } },
  { part: Glasses_Kid_Head_Concerned, on: '46-178', x: 670.5, y: 355.2, pin: [116.8, 97.4], skew: [0, 180], moves: { '46-49': { x: 649.9, y: 361.2, ease: 'out' } } },
];
