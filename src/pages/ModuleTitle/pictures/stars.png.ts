/*
 * Paints the title's night at stage size, without the wider margins.
 */
import { night } from './night.ts';

export default night(1024, 0);
