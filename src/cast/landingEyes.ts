/** The hero's eyes as the landing and the farewell show them: the same drawings, larger. */
import { drawing } from '../stage/index.ts';
import { leaning, pupil, white } from './eyes.ts';

export const Alien_Eyeball = drawing([0, 2.1, 69.3, 69.7], () => white([0, 2.1, 69.3, 69.7], 'rgba(0,0,0,0.098)'));
export const AlienPupil_Black = drawing([6.3, 1.4, 23.1, 27.3], () => pupil(6.3, 1.4, 1));
export const Alien_Pupil_Colored = leaning(AlienPupil_Black, [-9.6, -10.1, 44, 59], -7.45, -5.95);
