/** The feelings show, and what it is made of. */
export { childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball } from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg } from '../../cast/children/greta.ts';
export { body as Boy02_Body_Front, farLeg as Boy02_Leg, nearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export { body as Girl02_Body_34, eye as Girl02_Eyeball, farLeg as Girl02_Leg, nearLeg as Girl02_Leg_Front } from '../../cast/children/mina.ts';
export { aimedSpotlight as spotlight2, podium as Podium, spotlight as spotlight1, spotlights as spotlightAnim } from '../../cast/things/show.ts';
export { Boy01_Back, Boy02_back_turned, Girl_Back, Girl02_Body_Reversecopy, Glassdes_Boy01_Backcopy, girl01_shoes_reversed, Kid2Back, Kid3Back, Kid4Back } from './behind.ts';
export * from './greta.ts';
export * from './gretaClaps.ts';
export * from './ken.ts';
export * from './kenClaps.ts';
export * from './mina.ts';
export * from './omar.ts';
export * from './omarClaps.ts';
export * from './show.ts';
export * from './sign.ts';
export * from './turning.ts';
