/** Pelko flies to the grapes. Most of what is seen here stood at the table before. */
import { mounted, picture } from '../../stage/index.ts';

export {
  Alien_Badge, Alien_Body, Alien_Body08, Alien_Body1, Alien_Bubble, Alien_Bubble_hood_up, Alien_Eyeball, _Alien_Eyeball, __Alien_Eyeball, Alien_Face01, Alien_Feeler01,
  Alien_Feeler02, Alien_Leg03, Alien_Leg04, Alien_Leg05, Alien_Leg07, Alien_Leg08, Alien_Leg09, Alien_Pupil_Black, Alien_Pupil_Colored, AlienCollar, AlienPupil_Black,
  Armfront2, Armfront3, Armfront4, ArmFront5, armfront6, armfront7, armfront8, Arrow, ArrowContent, arrowLeft2, backArm1, BackArm2, BackArm3, BackArm4, backarm5,
  backArm6, backArm7, BackArm8, Berry_Roll, Blink_Eyeball, Bowl2, Boy01_Arms_top, Boy01_Back_Arm, Boy01_Blink, Boy01_Body_Front, Boy01_Head, Boy01_Leg, Boy01_Leg_Front,
  Boy01_LidsFront, Boy01_Watch_Flight, Boy02_Body_Front, Boy02_Leg, Boy02_Leg_Front, EatMouth1, EatMouth2, eatMouth3, eatMouth4, fingers1, fingers2, Fingers3, fingers4,
  fingers5, Girl01_Body_Front, Girl01_Leg, Girl01_Leg_Front, Girl_Arm, Girl_Top_Hand, Girl_Walk_Blink, GirlLookHead, Glasses_Kid_Arms_Top, Glasses_Kid_Back_Arm,
  Glasses_Kid_Head, Glasses_Kid_Plain, Glasses_Lookup, Glasses_Lookup_Frames, Grape, Grapecopy, Grapes1, HitAreaClip, kid1Head1, kid2Glasses, kid2Head1, kid3Head1,
  Kid_Ear, _Kid_Ear, __Kid_Ear, Kid_Eyeball34, Kid_Face_Front, _Kid_Face_Front, __Kid_Face_Front, Look_Up_Blink, Pelko1, pelko_arm2, pelko_arm_1, pelko_arm_bowl,
  Pelko_Bowl, Pelko_Eyelids, pelko_FR39_hovering_toward_grapes, pelko_fr40_at_table, pelko_grab_arm_1, pelko_grab_arm_2, pelko_grab_arm_zip_1, pelko_mouth, PelkoEatBody,
  PelkuLanded, pupil, roseyCheek, Shad, Shad2, shadow, table,
} from '../ModuleStory3a1/library.ts';
export * from './grapes.ts';
export * from './pelko.ts';

/**
 * The name matches ModuleStory3a2Bg.jpg.ts under pictures, where lunchRoom gets this page's walls,
 * floor and light. Nothing here imports that file, so a rename belongs in both places. Its sun is
 * 0.68 and falls to 0 on the three pages after it; its haze, 0.25 here, thickens to 0.6 and 0.74
 * before it thins to 0.5.
 */
export const ModuleStory3a2Bg = picture('ModuleStory3a2Bg.jpg', 1024, 768);
/**
 * This has to stay below the picture: mounted runs while the module loads, and a const cannot be
 * read before its own line has run.
 */
export const Background = mounted(ModuleStory3a2Bg);
