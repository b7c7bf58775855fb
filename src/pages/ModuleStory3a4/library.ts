/** Greta goes away sad. Who and what is seen here stood at the table before. */
import { tableInRoom } from '../../cast/lunch/table.ts';
import { clip, mounted, picture } from '../../stage/index.ts';
import { Anim4 } from './gretaGoes.ts';
import { sentences } from './words.ts';

export {
  Alien_Body1, Alien_Bubble_hood_up, Alien_Eyeball, Alien_Feeler01, Alien_Feeler02, Alien_Pupil_Black, Alien_Pupil_Colored, AlienCollar, AlienPupil_Black, ArmFront1,
  Armfront2, Armfront3, Armfront4, ArmFront5, armfront6, armfront7, armfront8, Arrow, ArrowContent, arrowLeft2, backArm1, BackArm2, BackArm3, BackArm4, backarm5,
  backArm6, backArm7, BackArm8, Berry_Roll, Berry_Spill, Blink_Eyeball, Bowl_Full, Boy01_Arms_top, Boy01_Back_Arm, Boy01_Body_Front, Boy01_Concerned_Blink,
  Boy01_Concerned_Stand, Boy01_Eyelids_Concerned, Boy01_Head_Concerned, Boy01_Leg, Boy01_Leg_Front, Boy02_Body_Front, Boy02_Leg, Boy02_Leg_Front, eatingLoopGraphic,
  EatMouth1, EatMouth2, eatMouth3, eatMouth4, fingers1, fingers2, Fingers3, fingers4, fingers5, Girl01_Body_Front, Girl01_Leg, Girl01_Leg_Front, Girl01_Leg_Walk01,
  Girl01_Leg_Walk02, Girl_Arm02, Girl_Arm_Explain, Girl_Concerned_Head, Girl_Sad_Walk_Head, Girl_Top_Hand, Girl_Top_Hand02, Girl_Walk, Girl_Walk_Blink, GirlTogether,
  Glasses_Kid_Arms_Top, Glasses_Kid_Back_Arm, Glasses_Kid_Concerned_Blink, Glasses_Kid_Concerned_Eyelids, Glasses_Kid_Concerned_Glasses, Glasses_Kid_Concerned_Stand,
  Grape, Grapecopy, HitAreaClip, Kid_Ear, Kid_Eyeball34, Kid_Face_Front, pelko_grab_arm_1, pelko_grab_arm_2, pelko_grab_arm_zip_1, pelko_mouth, PelkoEatBody,
  PelkoEatHead, roseyCheek, Shad, Shad2, table,
} from '../ModuleStory3a1/library.ts';
/**
 * Page4 uses the clip here too, so it is imported above and passed on from this line.
 */
export { Anim4 };

/**
 * Goes by the same name as pictures/ModuleStory3a4Bg.jpg.ts, which has the thickest haze of these
 * four pages, 0.74.
 */
export const ModuleStory3a4Bg = picture('ModuleStory3a4Bg.jpg', 1024, 768);
export const Background = mounted(ModuleStory3a4Bg);
/**
 * Room and table come first and so lie behind; the sentence comes last and lies over the figures.
 * Anim4 is put at 275.8, 170.1 with its pin at the same point, so it does not shift: a cue at
 * 649.9 inside it stands at 649.9 on the page. Change position and pin together, or all the
 * figures slide away from the table.
 */
export const Page4 = clip({ space: [40.3, 31.9, 984.2, 661.3], rows: [...tableInRoom, { part: Anim4, x: 275.8, y: 170.1, pin: [275.8, 170.1] }, ['#555245', sentences]] });
/**
 * Position and pin agree here as well, so the page stays where it is.
 */
export const ModuleStory3a4 = clip({ rows: [{ part: Page4, x: 574.1, y: 523.6, pin: [574.1, 523.6] }] });
