/** The night over the sleeping school. The title page shows it twice: on the stage, and behind and beside it. */

import { block, oval } from '../../../cast/kit.ts';
import { school } from '../../../cast/places/school.ts';
import { apart, wavingGreta, wavingKen, wavingMina, wavingOmar } from '../../../pictures/cards/waving.ts';
import { figure } from '../../../pictures/figure.ts';
import { moon, sparkle, stars } from '../../../pictures/nightSky.ts';
import { land } from '../../../pictures/outdoors/scenery.ts';
import { type Sheet, sheet } from '../../../pictures/sheet.ts';

export function night(width: number, left: number): string {
  const on = sheet(width, 768, left);
  sky(on);
  moon(on, 870, 144);
  hills(on);
  friends(on);
  return on.svg();
}

/** Darkest above, a breath of rose at the horizon. The stars are few behind the logo. */
function sky(on: Sheet): void {
  on.draw(on.down(0, 768, [0, '#141B45'], [0.3, '#1E2A60'], [0.55, '#2F3F80'], [0.78, '#4E5C9C'], [1, '#7C78AE']), on.everywhere);
  on.glow(800, 190, 470, '#7FA4DE', 0.5);
  on.glow(140, 640, 480, '#C58DB4', 0.36);
  on.glow(832, 610, 270, '#7FE3F5', 0.45); // the ship comes with its own light
  on.draw(on.down(0, 130, [0, '#141B45'], [0.3, '#141B45', 0.7], [1, '#141B45', 0]), block(-500, -10, 1524, 130)); // an upright window goes on above in this colour
  stars(on, [-500, 0, 2024, 690], 620, (x, y) => Math.hypot((x - 530) / 320, (y - 310) / 230) < 1);
  const bright = [[96, 120, 15], [232, 60, 10], [900, 452, 11], [186, 402, 12], [604, 36, 9], [964, 330, 8], [44, 300, 8]] as const;
  const beside = [[-130, 210, 13], [-260, 90, 9], [-320, 420, 11], [1150, 90, 10], [1240, 330, 14], [1340, 180, 9]] as const;
  for (const [x, y, size] of [...bright, ...beside]) sparkle(on, x, y, size);
}

/** Sleeping hills, the nearest the darkest, and one window still awake. Their ends are level: in a very wide window they are seen once more. */
function hills(on: Sheet): void {
  const { draw, down, glow } = on;
  const far = land([-400, 648], [-230, 648], [-90, 680], [120, 664], [330, 628], [560, 676], [800, 640], [1000, 668], [1230, 644], [1400, 644]);
  const middle = land([-400, 674], [-230, 674], [-100, 664], [90, 676], [260, 690], [470, 716], [700, 690], [900, 712], [1110, 684], [1240, 690], [1400, 690]);
  const near = land([-400, 710], [-230, 710], [-60, 700], [80, 694], [240, 688], [420, 726], [620, 742], [820, 724], [1020, 742], [1240, 722], [1400, 722]);
  draw(down(600, 768, [0, '#5A62A0'], [1, '#4A5290']), far);
  draw(down(640, 768, [0, '#3D4784'], [1, '#323B74']), middle);
  figure(on, school, { x: 66, y: 596, scale: 0.31, tint: ['#2B3468', 1] });
  glow(112, 648, 46, '#FFD98A', 0.5);
  draw('#FFE3A0', block(99, 639, 111, 657, 2) + block(113, 639, 125, 657, 2));
  draw(down(690, 768, [0, '#262F62'], [1, '#1D2551']), near);
  for (const [x, y, s] of [[24, 702, 1], [-120, 712, 0.9], [-170, 716, 0.6], [1170, 734, 0.9]] as const)
    draw('#232B5C', oval(x - 26 * s, y - 78 * s, 52 * s, 62 * s, 0.1) + block(x - 3 * s, y - 30 * s, x + 3 * s, y - 2));
}

/** Four who are still awake wave to him. They wave again when the book ends. */
function friends(on: Sheet): void {
  for (const [i, child] of [wavingOmar, wavingGreta, wavingKen, wavingMina].entries())
    figure(on, child, { x: 198 + apart * 0.46 * i, y: 723 + 3 * i, scale: 0.46, tint: ['#2B3468', 0.46] });
}
