/** Greta takes the green pen: who and what is seen there. */
import { guide } from '../../cast/things/guide.ts';
import { steamClouds } from '../../cast/things/steam.ts';
import { tenHands } from '../../cast/things/wallPictures.ts';
import { clip, drawing, picture } from '../../stage/index.ts';
import { Page0 } from './anger.ts';
import { flyingHair } from './flyingHair.ts';

export { blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black } from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  longFeeler as Alien_Feeler02, shortFeeler as Alien_Feeler01, slimSuit as Alien_Body02, stridingLeg as Alien_Leg05,
} from '../../cast/pelko/index.ts';
export {
  greenPen as Pen, laidTable as TableGroup, looseCup as Cup, loosePencil as Pen1, pen as penfar, pencil as pen1, pencilCup as cup, sturdyTable as Table,
} from '../../cast/things/desk.ts';
export { arrow as ArrowContent, arrowLeft, bobbingArrow as Arrow } from '../../cast/things/pointers.ts';
export { steam as Steam } from '../../cast/things/steam.ts';
export { drawingTable as table_1 } from '../../cast/things/tables.ts';
export { tenHands as decoration } from '../../cast/things/wallPictures.ts';
export * from './anger.ts';
export * from './eye.ts';
export { hair_flopping_together_mc } from './flyingHair.ts';
export * from './greta.ts';
export * from './gretaFreaks.ts';
export * from './gretaReaches.ts';
export * from './pelko.ts';
export * from './pelkoFurious.ts';
export * from './pelkoWithPaper.ts';

/**
 * Names are handed out by position: steam1 is the first entry of steamClouds and steam18 the
 * eighteenth. Reordering the list in steam.ts would give a name another cloud without an error
 * here.
 */
export const [
  steam1, steam2, steam3, steam4, steam5, steam6, steam7, steam8, steam9, steam10, steam11, steam12, steam13, steam14, steam15, steam16, steam17, steam18,
] = steamClouds;
/**
 * Position counts here too, and the first name has no number: hairtogether is entry 0 of
 * flyingHair, hairtogether2 is entry 1, and hairtogether9 is entry 8.
 */
export const [
  hairtogether, hairtogether2, hairtogether3, hairtogether4, hairtogether5, hairtogether6, hairtogether7, hairtogether8, hairtogether9,
] = flyingHair;

export const ModuleStory4bBg = picture('ModuleStory4bBg.jpg', 1024, 768);
/**
 * The picture comes first so that the wall drawing is painted over it. No pin is given, so x and y
 * place the drawing's own zero point.
 */
export const Background = drawing([0, 0, 1024, 768], () => [{ part: ModuleStory4bBg }, { part: tenHands, x: 843.65, y: 161.65 }]);
/** Round the table. */
export const HitAreaClip = guide([0, 0, 356.6, 340.3]);

/**
 * The wall drawing hangs here as it does in Background, only measured from a pin: 912.75 - 68.8 =
 * 843.95 and 284.45 - 122.5 = 161.95, within a third of a unit of 843.65 and 161.65. Move one and
 * the other has to follow. Page0 is pinned at the very point where it is put, so its coordinates
 * are the stage's own, and it lies over the wall drawing.
 */
export const ModuleStory4b = clip({
  space: [512, 384, 512, 384],
  rows: [{ part: tenHands, x: 912.75, y: 284.45, pin: [68.8, 122.5] }, { part: Page0, x: 509.2, y: 378.1, pin: [509.2, 378.1] }],
});
