/** Mina and Ken sit on the floor, one hand behind them. */
import * as ken from '../../cast/children/ken.ts';
import { laces, shoe } from '../../cast/children/legs.ts';
import * as mina from '../../cast/children/mina.ts';
import { limb, oval, put, shape } from '../../cast/kit.ts';
import { drawing, type Paint, type Row } from '../../stage/index.ts';

/**
 * Takes the middle of the shadow: 78.25 and 14.3 are half its width and height.
 */
const shadow = (x: number, y: number): Paint => ['rgba(0,0,0,0.078)', oval(x - 78.25, y - 14.3, 156.5, 28.6)];

/** His legs are stretched out, toes up. */
const kenSits = (): Row[] => [
  ...ken.arm([[258, 24, 13], [272, 44, 12], [284, 54, 10]], 'resting', 1),
  { part: ken.farLeg, x: 294.6, y: 51.9, pin: [33.3, 52.9], scale: 0.7652, turn: -90 },
  { part: ken.nearLeg, x: 297.2, y: 60.55, pin: [33, 52.6], scale: 0.7652, turn: -90 },
  ['#A39586', shape([[228, 56, 4], [262, 46], [284, 48, 4], [285, 78, 5], [250, 86], [226, 80, 8]])],
  ['#DE7272', shape([[238, 10], [262, 9], [270, 30], [268, 62, 4], [228, 66, 4], [230, 30]])],
  ['#C25E5C', shape([[236, 8, 3], [264, 6, 3], [262, 14], [250, 20], [238, 16]])],
  ...ken.arm([[237, 22, 14], [220, 48, 13], [210, 72, 11], [202, 80, 11]], 'resting', -1),
];
/** Her knees are drawn up. A leg by the place of its shoe, which is three quarters of the usual size. */
function bentLeg(x: number, y: number): Paint[] {
  // Thigh and shin share the joint at x + 9, y + 17 with the same width of 20, so the knee closes
  // without a gap or a step.
  const thigh = limb([[x - 44, y + 60, 24], [x - 16, y + 36, 22], [x + 9, y + 17, 20]]), shin = limb([[x + 9, y + 17, 20], [x + 13, y + 34, 18], [x + 13, y + 46, 17]]);
  const edge = limb([[x + 13, y + 8, 1], [x + 20, y + 18, 2.2], [x + 22, y + 40, 1.6]]), sock = oval(1, 48, 34, 21, 0.55);
  const foot = [['#A29685', shoe()], ['#FFFFFF', sock], ['#766D60', laces()]] as const;
  // Shoe, sock and laces get the same place and scale, which keeps them lined up. The sock's
  // middle, 18 across in the shoe's own measure, lands at x + 13.7, right where the shin ends at x
  // + 13.
  return [[mina.skin, thigh + shin], ['#CCB588', edge], ...foot.map(([fill, outline]): Paint => [fill, put(outline, x, y, 0, 0.76)])];
}
/**
 * The farther leg is drawn first. Both thighs begin inside the green shape, at 110, 164 and 96,
 * 172, so it has to come after them to hide their round ends.
 */
const minaSits = (): Row[] => [
  ...bentLeg(154, 104), ...bentLeg(140, 112),
  [mina.skin, shape([[76, 92, 2], [94, 92, 2], [96, 110], [74, 110]])],
  ['#FFFFFF', shape([[70, 106], [98, 106], [106, 130], [108, 160, 4], [68, 162, 4], [66, 130]])],
  ['#75AE30', shape([[67, 152, 4], [108, 148, 4], [128, 150, 4], [122, 172], [108, 188, 9], [70, 189, 10], [59, 172]])],
  ...mina.arm([[73, 118, 13], [54, 148, 12], [44, 172, 11], [36, 180, 11]], 'resting', -1),
];
/**
 * Both shadows go down before either child, so neither falls across the other child. Mina comes
 * last and lies over Ken where they meet.
 */
export const Kid_Body = drawing([0, 0, 355, 198.6], () => [shadow(131.65, 184.25), shadow(276.7, 84.2), ...kenSits(), ...minaSits()]);
