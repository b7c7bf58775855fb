/** On his way to school. */
import { chapterCard, stand } from '../../../cast/chapterCard.ts';
import { figure } from '../../../cast/figure.ts';
import { at, limb, oval, shape } from '../../../cast/kit.ts';
import { tree } from '../../../cast/scenery.ts';
import { School } from '../../../cast/school.ts';
import { Ship } from '../../../cast/waving.ts';
import { inscription } from '../../../words/lettering.ts';

export default chapterCard(inscription('ModuleStory1a', 'Chapter1Bg.png'), ['#88BC5D', '#6FA344'], (on) => {
  const trees = [[-44, 0.36, 'near'], [-37, 0.24, 'farther'], [-5, 0.26, 'farther'], [33, 0.42, 'near'], [41, 0.26, 'farther']] as const;
  for (const [angle, size, distance] of trees) stand(on, angle, () => tree(on, 0, 9, size, distance));
  stand(on, 14, () => {
    figure(on, School, { x: 0, y: 1, pin: [208.6, 328], scale: 0.47 });
    on.draw('#BFE0A5', shape([[-160, 40, 0], [-150, 26, 0], [-100, 2], [0, -3], [100, 2], [150, 26, 0], [160, 40, 0]]));
  });
}, (on) => {
  const { draw } = on;
  draw('#EFE3C8', limb([[619, 549, 27], [613, 572, 24], [622, 632, 34], [584, 704, 58], [560, 830, 120]], true));
  tree(on, 346, 712, 0.36, 'near');
  tree(on, 410, 726, 0.24, 'near');
  tree(on, 800, 742, 0.44, 'near');

  // where he comes from, and the way that he has come
  draw(on.line(177, 110, 231, 60, [0, '#8F6FB8'], [0.5, '#B79AD6'], [1, '#D6C0EA']), oval(171, 52, 66, 66));
  draw('#F6D9A8', limb([[159, 106, 3], [205, 93, 8], [251, 66, 3]]));
  for (const [x, y, size] of [[138, 118, 6], [104, 138, 7], [76, 166, 8], [58, 202, 9], [52, 244, 10], [62, 288, 11], [88, 330, 12]] as const)
    draw('#FFFFFF', at(oval(0, 0, size, size), x, y), 0.75);
  figure(on, Ship, { x: 250, y: 418, pin: [197, 200], scale: 0.68, turn: -9, skew: [0, 180] });
});
