/** The playground, and what it is made of. */

export { childEar as Kid_Ear, childFace as Kid_Face_Front } from '../../cast/children/face.ts';
export { cap as Girl02_Hat, flap as Girl02_HatFlap, hangingLeg as Girl02_Legcopy, nearLeg as Girl02_Leg_Front } from '../../cast/children/mina.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, longFeeler as Alien_Feeler02,
  openMouth as pelko_mouth, roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01, slimSuit as Alien_Body02,
} from '../../cast/pelko/index.ts';
export { kensHead as boy02HeadDrawing, omarsHead as boy01HeadDrawing } from '../../cast/skipping/boys.ts';
export * from '../../cast/skipping/given.ts';
export { coralStretched as girlLeg2, coralTucked as girlLeg1, gretaSkips as girlJump } from '../../cast/skipping/greta.ts';
export * from './mina.ts';
export * from './pelko.ts';
export * from './playground.ts';
export * from './swing.ts';
