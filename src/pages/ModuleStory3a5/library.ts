/** Miss Rosa asks. Who and what is seen here stood at the table before. */
import { tableInRoom } from '../../cast/lunch/table.ts';
import { clip, mounted, picture } from '../../stage/index.ts';
import { Anim5 } from './rosaAsks.ts';
import { sentences } from './words.ts';

export {
  Alien_Badge, Alien_Body02, Alien_Bubble, Alien_Eyeball, Alien_Face01, Alien_Feeler01, Alien_Feeler02, Alien_Leg04, Alien_Leg05, Alien_Pupil_Black, Alien_Pupil_Colored,
  AlienCollar, AlienPupil_Black, Arrow3, ArrowContent3, arrowStraightRight, Berry_Roll, Berry_Spill, Bowl_Full, Boy01_Arms_top, Boy01_Back_Arm, Boy01_Blink,
  Boy01_Body_Front, Boy01_Concerned_BlinkUP, Boy01_Eyelids_Concerned, Boy01_Eyes, Boy01_Head_Concerned_Look_Up, Boy01_Leg, Boy01_Leg_Front, Boy01_Look_Up,
  Boy02_Body_Front, Boy02_Leg, Boy02_Leg_Front, bubble10, bubble11, bubble12, Girl01_Body_Front, Girl01_Leg, Girl01_Leg_Front, Girl_Eyes, Girl_Eyes_Blink, GirlTeacher1,
  Glasses_Kid_Arms_Top, Glasses_Kid_Back_Arm, Glasses_Kid_Blinks, Glasses_Kid_Concerned_Blink_Up, Glasses_Kid_Concerned_Blink_Up_Broken, Glasses_Kid_Concerned_Eyelids,
  Glasses_Kid_Concerned_Glasses, Glasses_Kid_Eyes, Glasses_Kid_Head_Concerned_Look_Up, Glasses_Kid_Look_Up, Grape, Grapecopy, Grapes5, HitAreaClip, HitAreaClip2, Kid_Ear,
  Kid_Eyeball34, Kid_Face_Front, Pelko6, pelko_mouth7, roseyCheek, Shad, SpeetchBubble1, SpeetchBubble2, SpeetchBubble3, table, Teacher4,
} from '../ModuleStory3a1/library.ts';
/**
 * Passed on after the import, because Page5 below also needs it.
 */
export { Anim5 };

/**
 * Named like pictures/ModuleStory3a5Bg.jpg.ts, whose glow is centred near 960, close to the 965.8
 * at which Miss Rosa stands in Anim5.
 */
export const ModuleStory3a5Bg = picture('ModuleStory3a5Bg.jpg', 1024, 768);
export const Background = mounted(ModuleStory3a5Bg);
/**
 * Its space begins at -6, higher than on the two pages before, to match the top of Anim5. The rows
 * run from the room at the back to the sentence in front. Anim5 has its pin at the point where it
 * is placed, so its cues keep their page coordinates.
 */
export const Page5 = clip({ space: [40.3, -6, 993.5, 699.2], rows: [...tableInRoom, { part: Anim5, x: 275.8, y: 170.1, pin: [275.8, 170.1] }, ['#555245', sentences]] });
/**
 * Again pin and position are the same, so Page5 is not moved.
 */
export const ModuleStory3a5 = clip({ rows: [{ part: Page5, x: 574.1, y: 523.6, pin: [574.1, 523.6] }] });
