/**
 * The model for all who draw Pelko: eight feelings, each on the same standing figure, which no page shows. To see them all:
 *
 *     npm run look -- cast/pelko/feelings hopeful,lonely,greedy,sorry,furious,startled,calm,overjoyed
 *
 * A feeling must be read at a quarter of its size. Where a pose has no brows or lids, mouth and arms say it all: make them bigger.
 */
import { type Clip, drawing, type Row } from '../../stage/index.ts';
import type { Hand } from '../hands.ts';
import { at, type Joint, oval } from '../kit.ts';
import { shadeOnSand } from '../things/shadows.ts';
import { arm } from './arms.ts';
import { crease, green, sleeve } from './colours.ts';
import { type Expression, hanging, head, middle, upright } from './expressions.ts';
import { helmet } from './helmet.ts';
import { leftLeg, rightLeg } from './legs.ts';
import { badge, collar, suit } from './suits.ts';

interface Feeling extends Expression {
  /** The right arm and its hand; the left one mirrors it. */
  arms: readonly Joint[];
  hand: Hand;
  held?: true; // the arms lie before the suit
  sunk?: number; // how far the head sinks between the shoulders
  tilt?: number;
}

const loose: Joint[] = [[184, 256, 27], [206, 298, 26], [204, 330, 23]];

const feelings = {
  standing: { eyes: [-2, 0, 1], mouth: ['smiling', 62, 18], feelers: upright, arms: loose, hand: 'relaxed' },
  hopeful: {
    eyes: [-10, -6, 1.1], brows: [44, 30, 5], mouth: ['smiling', 54, 17], feelers: [[172, -6], [160, -34]],
    arms: [[182, 252, 25], [206, 300, 23], [170, 306, 19]], hand: 'flat', held: true,
  },
  lonely: {
    eyes: [-6, 12, 0.95], lids: [0.5, 0.26], brows: [52, 32, 0], mouth: ['drooping', 44, 14], feelers: hanging,
    arms: [[178, 272, 27], [192, 312, 26], [184, 344, 23]], hand: 'relaxed', sunk: 16, tilt: -8,
  },
  greedy: {
    eyes: [-16, 2, 0.85], lids: [0.26, 0.44], brows: [50, 66, 2, 11], mouth: ['smiling', 72, 20, -8], feelers: [[194, -2], [220, -6]],
    arms: [[184, 258, 27], [206, 306, 25], [158, 314, 21]], hand: 'grip', held: true, sunk: 8, tilt: 6,
  },
  sorry: {
    eyes: [6, -10, 1.2], brows: [46, 26, 0], mouth: ['drooping', 32, 9], feelers: [[180, 4], [202, 22]],
    arms: [[176, 270, 25], [186, 312, 22], [142, 322, 17]], hand: 'flat', held: true, sunk: 20, tilt: -5,
  },
  furious: {
    eyes: [4, 6, 0.7], lids: [0.2, 0.6], brows: [52, 84, 2, 13], mouth: ['snarling', 82, 42], feelers: [[186, 0], [216, 2]],
    arms: [[186, 256, 28], [234, 284, 28], [252, 316, 24]], hand: 'grip', sunk: 6,
  },
  startled: {
    eyes: [4, -2, 0.62], brows: [24, 18, 5], mouth: ['round', 34, 40], feelers: [[184, -14], [190, -52]],
    arms: [[182, 260, 27], [234, 256, 26], [250, 212, 22]], hand: 'open',
  },
  calm: { eyes: 'peace', mouth: ['smiling', 58, 17], feelers: upright, arms: loose, hand: 'relaxed' },
  overjoyed: {
    eyes: 'joy', mouth: ['laughing', 92, 58], feelers: [[190, -4], [198, -38]],
    arms: [[182, 256, 27], [240, 232, 26], [250, 184, 22]], hand: 'open', sunk: -6, tilt: 5,
  },
} satisfies Record<string, Feeling>;

/** About 400 wide and 560 high; he stands on y 438, and (104, 130) is the middle of his face. */
const figure = (feeling: Feeling): Clip => drawing([-90, -110, 390, 580], () => {
  const { arms: line, hand, held, sunk = 0, tilt = 0 } = feeling;
  const right = arm(line, hand, 1), left = arm(line.map(([x, y, width]) => [208 - x, y, width]), hand, -1);
  const arms: Row[] = [[green, left.skin + right.skin], [crease, left.lines + right.lines], [sleeve, left.sleeve + right.sleeve]];
  return [
    [shadeOnSand, at(oval(0, 0, 230, 34), 104, 438)],
    ...helmet({ x: 104, y: 70 + sunk, scale: 1.02, turn: 4, pin: [164.7, 152] }, { x: 104, y: 71 + sunk, scale: 0.98, turn: 4, pin: [164.7, 152] }, [108, 10 + sunk]),
    { part: leftLeg, x: 66, y: 376, pin: [50, 25.1], scale: 0.86 },
    { part: rightLeg, x: 144, y: 380, pin: [50, 25.2], scale: 0.86 },
    ...(held ? [] : arms),
    { part: suit, x: 104, y: 286 + sunk * 0.4, pin: [104, 80], scale: [0.84, 1 - sunk * 0.003] },
    { part: badge, x: 142, y: 270 + sunk * 0.6, pin: [19, 12], scale: 1.5 },
    ...(held ? arms : []),
    { part: collar, x: 102, y: 200 + sunk, pin: [113, 40], scale: [0.94, 0.8] },
    { part: head(feeling), x: middle[0], y: middle[1] + sunk, pin: middle, turn: tilt },
  ];
});

export const standing = figure(feelings.standing), hopeful = figure(feelings.hopeful), lonely = figure(feelings.lonely), greedy = figure(feelings.greedy);
export const sorry = figure(feelings.sorry), furious = figure(feelings.furious), startled = figure(feelings.startled);
export const calm = figure(feelings.calm), overjoyed = figure(feelings.overjoyed);
