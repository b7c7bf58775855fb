/** Munch, munch, munch! Pelko stuffs himself: both hands, his head and his tongue go round and round. */
import { type Clip, clip, flipBook, type Move } from '../../stage/index.ts';
import { heapedBowl } from '../things/grapes.ts';
import * as arms from './eatingArms.ts';
import { PelkoEatHead } from './pelkoEats.ts';
import { EatMouth1, EatMouth2, eatMouth3, eatMouth4 } from './pelkoMouths.ts';

/**
 * These places are in the loop's own space, not in the head's, so a mouth stays put while the head
 * swings beneath it. They suit the swing as it is: the tongue is out on frames 0 and 8, when head
 * and bowl are farthest apart, and he chews from frames 6 and 14, around the moments when they
 * meet. Whoever changes the head's turn or height must place the mouths anew, or they will slip
 * off the face.
 */
const mouths = {
  tongueOut: { part: EatMouth1, x: 170.55, y: 266.55, pin: [173.4, 131.6] }, tongueIn: { part: EatMouth2, x: 126.95, y: 227.3, pin: [76.6, 60.5] },
  full: { part: eatMouth3, x: 157.55, y: 239.7, pin: [35.9, 19.2] }, chewing: { part: eatMouth4, x: 155.25, y: 223.8, pin: [24.3, 15.7] },
} as const;
/** The head and the bowl meet twice: slowly at first, then they fly apart again. */
const swing = (apart: Move, onTheWay: Move, together: Move) =>
  ({ 0: apart, '0-6': { ...together, ease: 'in' }, 7: onTheWay, 8: apart, '8-15': { ...together, ease: 'in' } } as const);

/** A page may have its own head, bowl and first arm. */
export const eatingLoop = (head: Clip, bowl: Clip, arm: Clip): Clip => clip({ frames: 16, space: [-133.4, 13.8, 515.9, 417.4], rows: [
  ...flipBook(16, {
    0: [{ part: arms.backArm1, x: 45.3, y: 221.75, pin: [112, 74] }],
    2: [{ part: arms.BackArm2, x: 41.25, y: 210.55, pin: [106.8, 90.6] }],
    4: [{ part: arms.BackArm3, x: 46.9, y: 190.55, pin: [82.9, 104] }],
    6: [{ part: arms.BackArm4, x: 93.5, y: 190.3, pin: [56.6, 108.5] }],
    8: [{ part: arms.backarm5, x: 93.5, y: 190.3, pin: [56.6, 108.5] }],
    10: [{ part: arms.backArm6, x: 80.65, y: 204.4, pin: [72.6, 112.4] }],
    12: [{ part: arms.backArm7, x: 48.85, y: 210.55, pin: [99.2, 90.6] }],
    14: [{ part: arms.BackArm8, x: 39.2, y: 230.4, pin: [109.5, 65.4] }],
  }),
  { part: head, x: 199.5, pin: [152.1, 295], moves: swing({ y: 314.05, turn: -10.4795 }, { y: 314.5, turn: -7.49 }, { y: 316, turn: 1.4785 }) },
  { part: bowl, x: -12.9, y: 294.05, pin: [145.5, 76.4], moves: swing({ turn: 50.9988 }, { turn: 48.0117 }, { turn: 39.0502 }) },
  ...flipBook(16, {
    0: [mouths.tongueOut], 2: [mouths.tongueIn], 4: [mouths.full], 6: [mouths.chewing],
    8: [mouths.tongueOut], 10: [mouths.tongueIn], 12: [mouths.full], 14: [mouths.chewing],
  }),
  ...flipBook(16, {
    0: [{ part: arms.fingers1, x: -29.3, y: 156.6, pin: [27, 17.1] }], 2: [],
    6: [{ part: arms.fingers2, x: 85, y: 122.4, pin: [48.1, 40.6] }],
    8: [{ part: arms.Fingers3, x: 124.8, y: 170, pin: [63.5, 84.2] }],
    10: [{ part: arms.fingers4, x: 159.05, y: 245.4, pin: [29.2, 21.7] }], 12: [],
    14: [{ part: arms.fingers5, x: -41.05, y: 162.05, pin: [27.4, 15.4] }],
  }),
  ...flipBook(16, {
    0: [{ part: arm, x: 62.2, y: 274, pin: [135.5, 67] }],
    2: [{ part: arms.Armfront2, x: 116.45, y: 290.4, pin: [92.3, 68.7] }],
    4: [{ part: arms.Armfront3, x: 135.5, y: 309.1, pin: [86.2, 54.4] }],
    6: [{ part: arms.Armfront4, x: 144.5, y: 315.25, pin: [84.2, 53.5] }],
    8: [{ part: arms.ArmFront5, x: 112.2, y: 343.5, pin: [98, 47.6] }],
    10: [{ part: arms.armfront6, x: 106.4, y: 369.05, pin: [104, 60.2] }],
    12: [{ part: arms.armfront7, x: 79.35, y: 355, pin: [128.1, 60.3] }],
    14: [{ part: arms.armfront8, x: 64.05, y: 318.15, pin: [143.2, 113] }],
  }),
] });
/**
 * The round with the usual head and bowl. Both stay for its 16 frames, whereas the arm handed in
 * is only the first page of the near arm: it gives way to `Armfront2` at frame 2. A head needs its
 * neck near the pin (152.1, 295), about which it turns from -10.4795 to 1.4785, and a bowl is
 * turned about (145.5, 76.4) from 50.9988 to 39.0502: some 12 degrees each, in opposite
 * directions.
 */
export const eatingLoopGraphic = eatingLoop(PelkoEatHead, heapedBowl, arms.ArmFront1);
