/** The key, the crash and the quiet after it, and what they are made of. */
import { whirls } from '../../cast/things/whirl.ts';
import { clip, mounted, picture } from '../../stage/index.ts';
import { Page1 } from './afterwards.ts';
import { leftArms, rightArms } from './flailingArms.ts';
import { faces } from './spinningHead.ts';
import { Page0 } from './windUp.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34,
} from '../../cast/children/face.ts';
export { body as Boy02_Body_Front, farLeg as Boy02_Leg, nearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bowlSuit as Alien_Body09, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01,
  heroPupil as Alien_Pupil_Colored, leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02, roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01,
  slimSuit as Alien_Body02, suit as Alien_Body,
} from '../../cast/pelko/index.ts';
export { windUpKey as pelkoKey } from '../../cast/things/key.ts';
export {
  burst as Bang, burstingStar as Star, streak as line, thrownStar as Star1, whirlingDust as Dustspinning, whiteDust as dustspining1,
} from '../../cast/things/bursts.ts';
export {
  heapWithRing as Rubble2, heapWithSun as Rubble1, leftFoot as planet7, longArmLeft as planet1, longArmRight as planet4, lowerPole as planet9,
  planetModel as Model, rightFoot as planet6, shortArmLeft as planet2, shortArmRight as planet3, standShadow as planetshadow, sunOnStand as planet5,
  upperPole as planet8,
} from '../../cast/things/planetModel.ts';
export {
  greenPlanet as Tween1, hangingBlue as planetNode3, hangingGreen as PlanetNode2, hangingPurple as planetNode1, hangingSage as planetNode4,
  mintPlanet as Black_Planet, sun as planetnodeYellow,
} from '../../cast/things/planets.ts';
export { whirling as effects } from '../../cast/things/whirl.ts';
export { Kids, Page1 } from './afterwards.ts';
export { Anim, Shad } from './crash.ts';
export {
  AlienLeftArmcrazy, AlienRightArmcrazy, SpinningArms1, SpinningArms2, TransparentedArm1, TransparentedArm2, TransparentedArm3,
} from './flailingArms.ts';
export {
  armholdball_Kid1, boyBlink, boyBody1, boyGlasses, BoyHead, Boyheadblinking_Kid1, handholdball_Kid1, Kid1,
} from './ken.ts';
export * from './kenFlinches.ts';
export * from './kenSaysNo.ts';
export * from './pelko.ts';
export { faceFlip, Headspin, spinEar1, SpinHead } from './spinningHead.ts';
export {
  Alien_Leg11, Alienhelmet, Bodyspin, Pelko3, Pelkospin1, Shad2, SpinBodySprite, spinningHelmet as helmet, Triangle, triangle1,
} from './spinningPelko.ts';
export * from './turnArrow.ts';
export * from './windUp.ts';

/**
 * Names are given by position, here and in the three lists below: the first name takes entry 0.
 * Putting a new entry in the middle of a list would shift the later names without any error.
 */
export const [effects1, effects2, effects3, effects4, effects5, effects6, effects7, effects8, effects9, effects10] = whirls;
/**
 * The order is that of the views: eye1 is the face that looks at us, the later ones follow it
 * round the head. The fifth is exported as ye5, and importers have to spell it so.
 */
export const [eye1, eye2, eye3, eye4, ye5, eye6, eye7, eye8, eye9, eye10] = faces;
/**
 * rightarm1 shows pose 0 of the whirl, and so on up to pose 9 for rightarm10.
 */
export const [rightarm1, rightarm2, rightarm3, rightarm4, rightarm5, rightarm6, rightarm7, rightarm8, rightarm9, rightarm10] = rightArms;
/**
 * These run three poses ahead and wrap round after ten: leftarm1 shows pose 3, while leftarm8 has
 * step 7 + 3 = 10 and so shows pose 0, mirrored.
 */
export const [leftarm1, leftarm2, leftarm3, leftarm4, leftarm5, leftarm6, leftarm7, leftarm8, leftarm9, leftarm10] = leftArms;

/**
 * The picture itself stays exported beside the mounted one, so both share one name and one size.
 */
export const ModuleStory4dBg = picture('ModuleStory4dBg.jpg', 1024, 768);
export const Background = mounted(ModuleStory4dBg);

/**
 * A book of two pages, one per frame. Place and pin are equal in both rows, so they cancel out and
 * a page keeps its own coordinates: 509.2 - 509.2 = 0. The script stops the book on frame 0;
 * without it Page0 would give way to Page1 after a single frame, so something else has to move it
 * on.
 */
export const ModuleStory4d = clip({
  frames: 2,
  rows: [
    { part: Page0, on: 0, x: 509.2, y: 378.1, pin: [509.2, 378.1] },
    { part: Page1, on: 1, x: 521.1, y: 500.1, pin: [521.1, 500.1] },
  ],
  scripts: { 0: (book) => book.stop() },
});
