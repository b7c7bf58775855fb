/** Good night. The small world on which it all began sleeps; one window is lit, and four friends still wave. */

import { block, limb, oval, put } from '../../../cast/kit.ts';
import { planet } from '../../../cast/places/homePlanet.ts';
import { school } from '../../../cast/places/school.ts';
import { dancing } from '../../../pictures/cards/dancing.ts';
import { hills, smallWorld, stand } from '../../../pictures/cards/smallWorld.ts';
import { wavingGreta, wavingKen, wavingMina, wavingOmar } from '../../../pictures/cards/waving.ts';
import { figure } from '../../../pictures/figure.ts';
import { sticker } from '../../../pictures/sticker.ts';
import { drawing } from '../../../stage/index.ts';
import { inscription } from '../../../words/lettering.ts';

const on = smallWorld('end', {
  horizon(on) {
    for (const [angle, size] of [[-46, 1.3], [-39, 0.9], [9, 0.66]] as const)
      stand(on, angle, () => on.draw('#4A5590', put(oval(-28, -82, 56, 62, 0.1) + block(-3, -30, 3, 6), 0, 0, 0, size)));
    stand(on, -21, () => {
      figure(on, school, { x: 0, y: 1, pin: [208.6, 328], scale: 0.44, tint: ['#2B3468', 0.62] });
      on.glow(-31, -66, 60, '#FFD98A', 0.6);
      on.draw('#FFE3A0', [[-46, -82], [-36, -82], [-46, -70], [-36, -70]].map(([x, y]) => block(x!, y!, x! + 8, y! + 10, 1)).join(''));
    });
  },
  ground: (on) => hills(on, ['#3D4784', '#6C7BA6'], ['#343E78', '#445190'], ['#414D86', '#56659A']),
  near(on) {
    on.draw('#A9A6C4', limb([[352, 578, 22], [372, 610, 24], [400, 660, 36], [420, 720, 60], [420, 830, 120]], true), 0.5);
    for (const [friend, angle, size] of [[wavingOmar, 20.5, 0.7], [wavingGreta, 31, 0.64], [wavingKen, 41, 0.7], [wavingMina, 51, 0.64]] as const)
      stand(on, angle, () => figure(on, friend, { x: 0, y: 12, scale: size, turn: -angle * 0.5, tint: ['#6A4F86', 0.2] }));
    figure(on, drawing([-82, -60, 164, 120], planet), { x: 154, y: 82, scale: 0.72 }); // he is nearly home; in the corner the browser host has its button
  },
});

const [the, end] = inscription('ModuleStory4g', 'TheEnd.png').split(' ') as [string, string];
sticker(on, 30, [dancing(the, 330, 262, 176), '#3C93D0', '#2E7CB6'], [dancing(end, 712, 262, 176), '#88BC5D', '#6FA344']);
export default on.svg();
