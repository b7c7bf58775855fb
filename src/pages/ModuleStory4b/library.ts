/** Greta takes the green pen: who and what is seen there. */
import { greenPen } from '../../cast/things/desk.ts';
import { guide } from '../../cast/things/guide.ts';
import { steamClouds } from '../../cast/things/steam.ts';
import { drawingTable } from '../../cast/things/tables.ts';
import { tenHands } from '../../cast/things/wallPictures.ts';
import { clip, drawing, picture } from '../../stage/index.ts';
import { Page0 } from './anger.ts';
import { flyingHair } from './flyingHair.ts';
import { girl_leaning_front_arm } from './greta.ts';
import {
  eyeTwitch2, Eyetwitch1, girl_freaked_out_arm_back, girl_freaked_out_arm_front, girl_freaked_out_body, girl_freaked_out_front_leg,
} from './gretaFreaks.ts';
import { girl_leaning_back_arm, girl_leaning_shadow } from './gretaReaches.ts';
import { Alien_angry_arm_back, Alien_angry_arm_front, Alien_angry_body } from './pelko.ts';
import { Alien_holding_paper_back_Arm, Alien_holding_paper_front_Arm, Alien_shocked_arms } from './pelkoWithPaper.ts';

export { blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black } from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  longFeeler as Alien_Feeler02, shortFeeler as Alien_Feeler01, slimSuit as Alien_Body02, stridingLeg as Alien_Leg05,
} from '../../cast/pelko/index.ts';
export { greenPen as Pen, laidTable as TableGroup, looseCup as Cup, loosePencil as Pen1, pencil as pen1, pencilCup as cup } from '../../cast/things/desk.ts';
export { arrow as ArrowContent, arrowLeft, bobbingArrow as Arrow } from '../../cast/things/pointers.ts';
export { steam as Steam } from '../../cast/things/steam.ts';
export { drawingTable as Table } from '../../cast/things/tables.ts';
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

// What the figures wear and hold, by itself.
export const table_1 = { ...drawingTable }, penfar = { ...greenPen };
export const armfront1 = { ...girl_leaning_front_arm }, armback1 = { ...girl_leaning_back_arm }, shadow1 = { ...girl_leaning_shadow };
export const armfront = { ...girl_freaked_out_arm_front }, armback = { ...girl_freaked_out_arm_back }, legback = { ...girl_freaked_out_front_leg, space: [0, 0, 65.8, 88.3] } as const;
export const body = { ...girl_freaked_out_body }, eye1 = { ...Eyetwitch1 }, eye2 = { ...eyeTwitch2 };
export const pelkoPaperArmFront = { ...Alien_holding_paper_front_Arm }, pelkoPaperArmBack = { ...Alien_holding_paper_back_Arm };
export const pelkoShockedArms = { ...Alien_shocked_arms }, pelko_arms_holding_paper = { ...Alien_shocked_arms };
export const angryArmFront = { ...Alien_angry_arm_front }, angryArmBack = { ...Alien_angry_arm_back }, angryBody = { ...Alien_angry_body };
export const [
  steam1, steam2, steam3, steam4, steam5, steam6, steam7, steam8, steam9, steam10, steam11, steam12, steam13, steam14, steam15, steam16, steam17, steam18,
] = steamClouds;
export const [
  hairtogether, hairtogether2, hairtogether3, hairtogether4, hairtogether5, hairtogether6, hairtogether7, hairtogether8, hairtogether9,
] = flyingHair;

export const ModuleStory4bBg = picture('ModuleStory4bBg.jpg', 1024, 768);
export const Background = drawing([0, 0, 1024, 768], () => [{ part: ModuleStory4bBg }, { part: tenHands, x: 843.65, y: 161.65 }]);
/** Round the table. */
export const HitAreaClip = guide([0, 0, 356.6, 340.3]);

export const ModuleStory4b = clip({
  space: [512, 384, 512, 384],
  rows: [{ part: tenHands, x: 912.75, y: 284.45, pin: [68.8, 122.5] }, { part: Page0, x: 509.2, y: 378.1, pin: [509.2, 378.1] }],
});
