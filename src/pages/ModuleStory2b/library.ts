/** The rocket in the sandpit: three pages, and what they are made of. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { arrowLeft, jumpingArrow } from '../../cast/things/pointers.ts';
import { smallSplashes } from '../../cast/things/splashes.ts';
import { type Clip, clip, drawing, mounted, picture } from '../../stage/index.ts';
import { Page2 } from './mine.ts';
import { Page1 } from './snatch.ts';
import { Page0 } from './tug.ts';

export { minasEye as Girl02_Eyeball } from '../../cast/children/capped.ts';
export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export {
  body as Girl02_Body_34, cap as Girl02_Hat, farEye as Girl02_Eyeball34, farLeg as Girl02_Leg, flap as Girl02_HatFlap, nearLeg as Girl02_Leg_Front,
} from '../../cast/children/mina.ts';
export { body as Boy01_Body_Front, cap as Boy01_Hat } from '../../cast/children/omar.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, leaningSuit as Alien_Body04,
  longFace as Alien_Face04, longFeeler as Alien_Feeler02, shortFeeler as Alien_Feeler01, strainingSuit as Alien_Body6, suit as Alien_Body,
} from '../../cast/pelko/index.ts';
export { dust as Smoke_Cloud, flyingGrains as SplashMovie, grain as Sand_Grain, mound as Sand_Cover } from '../../cast/things/grains.ts';
export { beatingHeart as Heart_Loop, growingHeart as Heart_Grow, heart as Heart } from '../../cast/things/hearts.ts';
export { arrowLeft } from '../../cast/things/pointers.ts';
export { rocketInSand as rocketsandcache, rocketLying as Pelko1a } from '../../cast/things/rocket.ts';
export { risingSplash as splash3, smallSplash as splashIn } from '../../cast/things/splashes.ts';
export * from './friends.ts';
export * from './holding.ts';
export * from './hugging.ts';
export * from './mina.ts';
export * from './mine.ts';
export * from './omar.ts';
export * from './pelko.ts';
export * from './pulling.ts';
export * from './snatch.ts';
export * from './tug.ts';

/**
 * Gathers the drawings of the sandpit story for export, many under a second name, and puts the
 * book together from three pages. ModuleStory2b has one frame per page and stands still until
 * something moves it; two of the backgrounds carry a tap that moves the global exportRoot. The
 * eight names here are taken from smallSplashes by position, so reordering that list changes which
 * splash a name means.
 */
export const [splashin1, splashin2, splashin3, splashin4, splashin5, splashin6, splashin7, splashin8] = smallSplashes;
export const ArrowContent = mounted(arrowLeft);
export const Arrow = jumpingArrow(ArrowContent);
/**
 * The box runs from -1 to 88 across and to about 72 down, which leaves one unit of room round a
 * curve from 0, 71 to 87, 0.
 */
export const KidArm = drawing([-1, -1, 89, 73.1], () => [['#666666', 'M0 71C24 60 30 30 87 0', 1]]);

export const cloudMedium = picture('cloudMedium.png', 165, 92);
export const cloud = mounted(cloudMedium);
export const ModuleStory2bBg = picture('ModuleStory2bBg.jpg', 1024, 768);
/** No page shows these backgrounds. A tap on one would lead to the next page. */
const leadingTo = (page: string): Clip => ({ ...mounted(ModuleStory2bBg), scripts: { 0: (background) => {
  // exportRoot is looked up when the tap comes, not when the clip is made. The page must be a
  // label the root knows, as page2 and page3 are in ModuleStory2b, and stop follows goTo so that
  // the root rests where it was sent.
  background.whenTapped = () => {
    console.log('load next scene');
    exportRoot.goTo(page);
    exportRoot.stop();
  };
} } });
export const Background = leadingTo('page2'), Background2 = leadingTo('page3'), Background3 = mounted(ModuleStory2bBg);

/**
 * The cloud row names no frame and so stays on all three, behind the pages because it comes first.
 * The pages have the same numbers for place and pin, so a point in a page keeps its coordinates in
 * the book.
 */
export const ModuleStory2b = clip({
  frames: 3,
  space: [512, 384, 679.4, 384],
  labels: { page1: 0, page2: 1, page3: 2 },
  rows: [
    { part: cloud, x: 946.5, y: 232, pin: [82.5, 46] },
    { part: Page0, on: 0, x: 387.6, y: 315.1, pin: [387.6, 315.1] },
    { part: Page1, on: 1, x: 302.8, y: 194.8, pin: [302.8, 194.8] },
    { part: Page2, on: 2, x: 458.7, y: 451.8, pin: [458.7, 451.8] },
  ],
  scripts: {
    // Without this stop the three frames would run on and turn the pages by themselves.
    0: (book) => book.stop(),
    2: () => PG_ReadOrHighlight(HA_Next),
  },
});
