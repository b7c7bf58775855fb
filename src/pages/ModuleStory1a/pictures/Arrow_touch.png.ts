/** Points at the ship that wants to be tapped. On stage it leans: there it points down to the left. */
import { shape } from '../../../cast/kit.ts';
import { pointer } from '../../../pictures/arrows.ts';

export default pointer(145, 95, shape([[8, 45, 9], [66, 3, 9], [66, 27, 3], [133, 25, 12], [133, 65, 12], [66, 63, 3], [66, 87, 9]]));
