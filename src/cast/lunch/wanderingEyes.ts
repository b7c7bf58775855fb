/** Where do they look? A pupil that the pages lay on their eyes and move, and for the last page eyes without pupils, which hide those beneath. */
import { drawing } from '../../stage/index.ts';
import { childEar, childPupil, farEye, roundEye } from '../children/face.ts';
import * as greta from '../children/greta.ts';
import * as ken from '../children/ken.ts';
import * as omar from '../children/omar.ts';
import { closed } from '../eyes.ts';
import { oval } from '../kit.ts';

export const pupil = drawing([1.3, 0.6, 17.1, 27.9], () =>
  [{ part: childPupil, x: 9.8, y: 15.15, scale: [0.9061, 1.26], skew: [5.6239, -175.9005], pin: [15.6, 12.6] }]);

export const Girl_Eyes = drawing([0, 0, 148.7, 96.9], () => [
  { part: roundEye, x: 28.5, y: 63.45, scale: 0.9991, skew: [-10.785, 169.1979], pin: [38.4, 38] },
  { part: roundEye, x: 112.25, y: 35.75, scale: 1.046, turn: -19.2081, pin: [36, 36.5] },
]);
/** The same once more, to be painted as lids. */
export const Girl_Eyes_Blink = { ...Girl_Eyes };

/** Laid over them: where the lids meet there is a line. */
export const gretasLids = drawing([0, 0, 148.7, 96.9], () => [
  [greta.skin, oval(-6, 28, 72, 72) + oval(73, 4, 66, 66)],
  ...closed(roundEye, '#F5CA94', { x: 28.5, y: 63.45, scale: 1.06, skew: [-10.785, 169.1979], pin: [38.4, 38] }),
  ...closed(roundEye, '#F5CA94', { x: 112.25, y: 35.75, scale: 1.1, turn: -19.2081, pin: [36, 36.5] }),
]);

export const Glasses_Kid_Eyes = drawing([0, 0, 122.2, 68.6], () => [
  { part: roundEye, x: 27.25, y: 37.35, scale: 0.956, skew: [-4.03, 175.97], pin: [35.3, 36.7] },
  { part: farEye, x: 101, y: 27.15, scale: [0.847, 0.8723], turn: -7.2061, pin: [35.9, 37.1] },
]);
export const Glasses_Kid_Blinks = drawing([-0.6, -0.5, 123.3, 69.8], () => [
  [ken.skin, oval(-4, 4, 66, 66) + oval(72, -2, 52, 62)], // over the shade of his pupils
  ...closed(roundEye, '#E0C689', { x: 27.2, y: 37.35, scale: 0.9751, skew: [-4.03, 175.97], pin: [35.3, 36.7] }),
  ...closed(farEye, '#E0C689', { x: 101.05, y: 27.15, scale: [0.8639, 0.8898], turn: -7.2057, pin: [35.9, 37.1] }),
]);

export const Boy01_Eyes = drawing([0, 0, 193.9, 102.2], () => [
  { part: childEar, x: 11.7, y: 84.1, scale: [0.7161, 0.7198], skew: [-8.143, 166.0218], pin: [17.9, 25.2], tint: omar.tint },
  { part: roundEye, x: 96.15, y: 48.1, scale: 0.9785, skew: [-9.7781, 170.2219], pin: [35.3, 36.4] },
  { part: farEye, x: 170.95, y: 30, scale: [0.8319, 0.8653], skew: [-11.498, -18.1784], pin: [34.8, 36.9] },
]);
export const Boy01_Blink = drawing([65.4, -0.6, 129, 84], () => [
  [omar.skin, oval(60, 14, 66, 72) + oval(143, 1, 45, 62)],
  ...closed(roundEye, '#A78D69', { x: 96.1, y: 48.05, scale: 0.9981, skew: [-9.7776, 170.2224], pin: [35.4, 36.3] }),
  ...closed(farEye, '#A78D69', { x: 171, y: 30, scale: [0.8485, 0.8826], skew: [-11.498, -18.1785], pin: [34.8, 36.9] }),
]);
