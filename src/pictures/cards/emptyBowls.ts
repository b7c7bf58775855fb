/** Empty bowls, held out by somebody who is still waiting. */
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import * as omar from '../../cast/children/omar.ts';
import { limb } from '../../cast/kit.ts';
import { bowl } from '../../cast/things/bowl.ts';
import { type Clip, drawing } from '../../stage/index.ts';

/** About the wrist, which is hidden; we look into the bowl, to see that there is nothing in it. */
const held = (skin: string): Clip => drawing([-90, -110, 180, 240], () => {
  const { back, front } = bowl([-86, -100, 172, 104], 0, 0.56, 0.25);
  const thumb = limb([[-14, 8, 18], [-26, -10, 17], [-28, -24, 15]]), fingers = limb([[30, 6, 20], [44, -16, 19], [40, -40, 17]]);
  return [...back, ...front, [skin, limb([[0, 130, 34], [2, 60, 30], [4, 12, 34]]) + limb([[-14, 8, 20], [30, 6, 22]]) + thumb + fingers]];
});
export const omars = held(omar.skin), kens = held(ken.skin), gretas = held(greta.skin);
