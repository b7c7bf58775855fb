/** The song, the band that plays it, and what they are made of. */
import { drawing } from '../../stage/index.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export { nearLeg as Girl02_Leg_Front } from '../../cast/children/mina.ts';
export { body as Boy01_Body_Front } from '../../cast/children/omar.ts';
export {
  bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02,
  shortFeeler as Alien_Feeler01, suit as Alien_Body,
} from '../../cast/pelko/index.ts';
export { drum as girl01_drum } from '../../cast/things/drum.ts';
export { saxophone as girl02_sax } from '../../cast/things/saxophone.ts';
export { bow, guitar as boy01_guitarra } from '../../cast/things/strings.ts';
export * from './greta.ts';
export * from './ken.ts';
export * from './mina.ts';
export * from './omar.ts';
export * from './pelko.ts';
export * from './song.ts';

/**
 * A box without size and an empty list of rows: it paints nothing, yet can be placed like other
 * drawings. A name exported explicitly here wins over the same name from an `export *`, but one
 * that two starred files share becomes ambiguous and cannot be imported, so new pieces of the band
 * need names of their own.
 */
export const Background = drawing([0, 0, 0, 0], () => []);
