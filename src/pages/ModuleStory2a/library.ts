/** Chapter 2 opens: its title card and the dive, and what they are made of. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { at, oval } from '../../cast/kit.ts';
import { arrowLeft } from '../../cast/things/pointers.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { showBackground } from '../../opening/index.ts';
import { clip, drawing, mounted, picture } from '../../stage/index.ts';
import { Page1 } from './dive.ts';

export { childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34 } from '../../cast/children/face.ts';
export { cap as Boy02_Hat } from '../../cast/children/ken.ts';
export { farEye as Girl02_Eyeball34 } from '../../cast/children/mina.ts';
export { cap as Boy01_Hat } from '../../cast/children/omar.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, foldedArm as Alien_Arm03,
  foldedSleeve as Alien_Sleeve02, heroPupil as Alien_Pupil_Colored, longFeeler as Alien_Feeler02, rightLeg as Alien_Leg03, roundEye as Alien_Eyeball,
  sandySuit as Alien_Body07, shortFeeler as Alien_Feeler01, shortSuit as Alien_Body05, stretchedSuit as Alien_Body06, turnedFace as Alien_Face03,
} from '../../cast/pelko/index.ts';
export { arrow as Arrow, arrowLeft, arrowSprite } from '../../cast/things/pointers.ts';
export {
  fullStream as Sanddropping2, pouringSand as Sanddropping, restingHeap as SandStatic, sandOnHelmet as sandDropEffect, thinStream as Sanddroppingsmall,
} from '../../cast/things/sandfall.ts';
export { highSplash as Splash_Large, wideSplash as SplashMovie } from '../../cast/things/splashes.ts';
export * from './dive.ts';
export * from './emerging.ts';
export * from './friends.ts';
export * from './leaping.ts';
export * from './standing.ts';

export const Chapter2bg = picture('Chapter2bg.png', 1024, 768);
export const Ch2Title = mounted(Chapter2bg);

export const sandpit = picture('sandpit.jpg', 1024, 768);
/**
 * The shadow is centred on 46.74 and 145 wide, so it starts at -25.76, outside the picture, and
 * its left end falls beyond the edge.
 */
export const BgContent = drawing([0, 0, 1024, 768], () => [{ part: sandpit }, [shadeOnSand, at(oval(0, 0, 145, 30), 46.74, 589.05)]]);
export const Background = mounted(BgContent);
export const ArrowContent = mounted(arrowLeft, 0, -87.5);
/**
 * It has no rows and no size, so it draws nothing.
 */
export const Page0 = clip({ space: [0, 0, 0, 0], rows: [] });

/**
 * Frames count from 0 but the labels from 1: the frame called page1 is the title card, and the
 * part named Page1 stands on the next frame, called page2. Mind this when jumping by label.
 */
export const ModuleStory2a = clip({
  frames: 2,
  space: [512, 384, 512.5, 384],
  labels: { page1: 0, page2: 1 },
  rows: [
    { part: Ch2Title, on: 0, x: 215.8, y: 89, pin: [215.3, 89] },
    { part: Page1, on: 1, x: 551.8, y: 377.2, pin: [551.8, 377.2] },
  ],
  scripts: {
    // The book has to be stopped here, or it would run on to the dive by itself. HA_Next is handed
    // over as a function and not called in this script.
    0: (book) => {
      showBackground('ModuleStory2aBg.jpg');
      book.stop();
      PG_ReadOrHighlight(HA_Next, -1000);
    },
    // The background is set apart from the rows of the clip, so this frame must change it as well;
    // otherwise the title's background would stay behind the dive.
    1: () => showBackground('sandpit.jpg'),
  },
});
