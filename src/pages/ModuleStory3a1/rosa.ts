/** Miss Rosa has come to the lunch table, Greta at her hand. */
import { atHand, upturned } from '../../cast/children/atHand.ts';
import { handInHand } from '../../cast/rosa.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';

export const Teacher4 = handInHand([0, 107.5, 224, 683.3], shadow(76, 742.9, 140.6, 47.9));
export const GirlTeacher1 = drawing([-102.2, -37.4, 283.3, 395.7], () =>
  [shadow(-39.2, 329.7, 156.5, 28.6), ...atHand(0, 0, { part: upturned('worried', 'pleading') })]);
