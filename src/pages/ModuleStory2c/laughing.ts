/** A wide open, laughing mouth, told by its middle. */
import { put, shape } from '../../cast/kit.ts';
import type { Paint } from '../../stage/index.ts';

const lips = () => shape([[-26, -17, 6], [0, -12], [26, -17, 6], [21, 7], [0, 21], [-21, 7]]);
const teeth = () => shape([[-22, -14.6, 1.6], [0, -10.2], [22, -14.6, 1.6], [19, -6.6, 3], [0, -2.6], [-19, -6.6, 3]]);

/**
 * Both paths are drawn about 0, 0 and scaled together, so the teeth stay within the mouth: at size
 * 1.1 they are 48.4 wide in 57.2.
 */
export const laughing = (x: number, y: number, size = 1): Paint[] => [['#6C1713', put(lips(), x, y, 0, size)], ['#FFFFFF', put(teeth(), x, y, 0, size)]];
