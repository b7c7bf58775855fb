/** The key that winds Pelko up: a bow like an eight, and its shaft. */
import { drawing } from '../../stage/index.ts';
import { fit, hole, limb, oval, shape } from '../kit.ts';

const steel = '#919578';
export const windUpKey = drawing([0, 0, 81.3, 95.6], () => {
  const bow = shape([[20, 0], [39, 20], [33, 47.8], [39, 75], [20, 95.6], [1, 75], [8, 47.8], [1, 20]]);
  return [
    [steel, fit(bow, 0, 0, 40, 95.6) + hole(oval(12, 12, 16, 18)) + hole(oval(12, 65.6, 16, 18))],
    [steel, fit(limb([[24, 47.8, 15], [74, 47.8, 12]]), 14, 40, 67.3, 15.6)],
  ];
});
