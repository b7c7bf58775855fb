/** The calm space. */
import { clip, drawing, mounted, picture } from '../../stage/index.ts';
import { anim } from './breathing.ts';
import { layRoomAndSky } from './layers.ts';

export { childEar as Kid_Ear, childFace as Kid_Face_Front } from '../../cast/children/face.ts';
export {
  badge as Alien_Badge, bubble as Alien_Bubble, collar as AlienCollar, longFeeler as Alien_Feeler02, shortFeeler as Alien_Feeler01, slimFace as Alien_Face09,
  slimSuit as Alien_Body02,
} from '../../cast/pelko/index.ts';
export * from './breathing.ts';
export * from './friends.ts';
export * from './pelko.ts';
export * from './sky.ts';

export const ModuleStory4eBg = picture('ModuleStory4eBg.jpg', 1800, 768);
export const Background = mounted(ModuleStory4eBg);

/**
 * Place and pin are the same point, so the animation is not shifted: its coordinates are those of
 * the page.
 */
export const Page0 = drawing([124.9, 179.5, 763.5, 497], () => [{ part: anim, name: 'animClip', x: 345.4, y: 230.2, pin: [345.4, 230.2] }]);
/**
 * The script runs on frame 0, so room and sky are both laid long before the animation reaches 878,
 * where the night begins. Page0 starts the animation by holding it; nothing else has to be called.
 */
export const ModuleStory4e = clip({ space: [512, 384, 1288, 384], rows: [{ part: Page0, name: 'Page0' }], scripts: { 0: layRoomAndSky } });
