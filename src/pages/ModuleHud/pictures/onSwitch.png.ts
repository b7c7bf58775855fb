/*
 * Draws the switch turned on, with a happy Pelko on it.
 */
import { position } from './switch.ts';

export default position('onSwitch.png');
