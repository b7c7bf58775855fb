/** The title page: the logo over a starry sky, the start button, and the hero bobbing in his ship. */
import { rectangle } from '../../cast/kit.ts';
import { clip, drawing } from '../../stage/index.ts';

export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, longFeeler as Alien_Feeler02,
  roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01, suit as Alien_Body, wavingBlink as PelkoBlink, wavingFromShip as Ship,
} from '../../cast/pelko/index.ts';
export * from './title.ts';

export const whiteCover = drawing([0, 0, 186, 186], () => [['rgba(255,255,255,0.698)', rectangle([0, 0, 186, 186])]]);
export const Background = clip({ space: [0, 0, 0, 0], rows: [] });
