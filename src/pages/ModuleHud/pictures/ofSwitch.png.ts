/*
 * Draws the switch turned off, with Pelko asleep on it.
 */
import { position } from './switch.ts';

export default position('ofSwitch.png');
