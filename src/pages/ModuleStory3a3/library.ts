/** Greta speaks to him. Who and what is seen here stood at the table before. */
import { tableInRoom } from '../../cast/lunch/table.ts';
import { clip, mounted, picture } from '../../stage/index.ts';
import { Anim3 } from './gretaSpeaks.ts';
import { sentences } from './words.ts';

export {
  Alien_Body1, Alien_Bubble_hood_up, Alien_Eyeball, Alien_Feeler01, Alien_Feeler02, Alien_Pupil_Black, Alien_Pupil_Colored, AlienCollar, AlienPupil_Black, ArmFront1,
  Armfront2, Armfront3, Armfront4, ArmFront5, armfront6, armfront7, armfront8, Arrow, ArrowContent, arrowLeft2, backArm1, BackArm2, BackArm3, BackArm4, backarm5,
  backArm6, backArm7, BackArm8, Berry_Roll, Berry_Spill, Bowl_Full, Boy01_Arms_top, Boy01_Back_Arm, Boy01_Body_Front, Boy01_Head, Boy01_Head_Concerned, Boy01_Leg,
  Boy01_Leg_Front, Boy02_Body_Front, Boy02_Leg, Boy02_Leg_Front, Bubble1, bubble9, eatingLoopGraphic, EatMouth1, EatMouth2, eatMouth3, eatMouth4, fingers1, fingers2,
  Fingers3, fingers4, fingers5, Girl01_Body_Front, Girl01_Leg, Girl01_Leg_Front, Girl_Arm, Girl_Arm_Explain, Girl_Main, Girl_Top_Hand, Glasses_Kid_Arms_Top,
  Glasses_Kid_Back_Arm, Glasses_Kid_Head, Glasses_Kid_Head_Concerned, Grape, Grapecopy, HitAreaClip, Kid_Bowl, Kid_Ear, Kid_Eyeball34, Kid_Face_Front, pelko_grab_arm_1,
  pelko_grab_arm_2, pelko_grab_arm_zip_1, pelko_mouth, PelkoEatBody, PelkoEatHead, roseyCheek, Shad, Shad2, table,
} from '../ModuleStory3a1/library.ts';
/**
 * Imported first and then exported, since Page3 below needs the name in this module as well.
 */
export { Anim3 };

/**
 * Painted in pictures/ModuleStory3a3Bg.jpg.ts, which bears the same name, so rename the two
 * together.
 */
export const ModuleStory3a3Bg = picture('ModuleStory3a3Bg.jpg', 1024, 768);
export const Background = mounted(ModuleStory3a3Bg);
/**
 * The rows go from back to front: the room with its table, then the moving figures, then the
 * sentence in its own colour. Anim3 has no position here because its cues are already measured on
 * the page. The tap script lives inside Anim3, so this clip needs none.
 */
export const Page3 = clip({ space: [40.3, 31.9, 973.2, 680.3], rows: [...tableInRoom, { part: Anim3 }, ['#545145', sentences]] });
/**
 * The outermost clip holds nothing but Page3, without a shift.
 */
export const ModuleStory3a3 = clip({ rows: [{ part: Page3 }] });
