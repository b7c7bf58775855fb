/** A light goes on. */
import { block, limb, put, shape } from '../../../cast/kit.ts';
import { button } from '../../../pictures/button.ts';
import { centred, inscription } from '../../../words/lettering.ts';

const bulb = shape([[0, -17], [15, -2], [7, 12], [6, 18, 2], [-6, 18, 2], [-7, 12], [-15, -2]]) + block(-6, 20, 6, 24, 2);
/**
 * One upright stroke, from 23 to 30 units out, is turned four ways. The angles come in pairs, 58
 * and 100 to either side, so the light spreads evenly.
 */
const rays = [-100, -58, 58, 100].map((turn) => put(limb([[0, -30, 4.4], [0, -23, 4.4]]), 0, -2, turn)).join('');
export default button(113, 110, put(bulb + rays, 56.5, 41) + centred('title', inscription('ModuleStory2c', 'clueBtn.png'), 56.5, 88, { size: 27 }));
