/** The title page: the logo over a starry sky, the start button, and the hero bobbing in his ship. */
import { unseen } from '../../stage/index.ts';

export { Alien_Eyeball, AlienPupil_Black } from '../../cast/eyes.ts';
export { Alien_Bubble } from '../../cast/helmet.ts';
export { Alien_Badge, Alien_Body, Alien_Face01, Alien_Feeler01, Alien_Feeler02, AlienCollar } from '../../cast/hero.ts';
export { PelkoBlink, Ship } from '../../cast/waving.ts';
export * from './title.ts';

export const whiteCover = unseen([0, 0, 186, 186]);
export const Background = unseen([0, 0, 0, 0]);
