/** Wound up like a toy, with the key in his side. */
import { figure } from '../../../cast/figure.ts';
import { cloth } from '../../../cast/hero.ts';
import { at, block, hole, oval, put, shape } from '../../../cast/kit.ts';
import { star } from '../../../cast/star.ts';
import { tense } from './pelko.ts';
import { row } from './row.ts';

export default row('chapter4Btn.png', 86, (on) => {
  const { draw, down } = on;
  draw(down(0, 86, [0, '#E9877A'], [1, '#F7BFA4']), on.everywhere);
  const wing = shape([[-5, 2, 0], [-13, -9], [-12, -22], [0, -27], [12, -22], [13, -9], [5, 2, 0]]) + hole(at(oval(0, 0, 9, 9), 0, -16));
  const key = put(wing, 23, 46, 8) + put(wing, 23, 46, 172) + block(22, 43, 60, 50, 2);
  draw('#9FB3C0', put(key, 0, 2.5));
  draw('#E3EDF2', key);
  draw(cloth, shape([[56, 54], [74, 50], [92, 54], [100, 96, 4], [48, 96, 4]]));
  draw('#FEDE00', star(86, 65, 6));
  figure(on, tense, { x: 56, y: 14, scale: 0.175 });
});
