/** The eye that Pelko and Greta have here: its shade begins a hair earlier. */
import { roundEye } from '../../cast/eyes.ts';
import type { Clip } from '../../stage/index.ts';

export const Alien_Eyeball: Clip = { ...roundEye, space: [0.7, 9.4, 61.3, 58.2] };
