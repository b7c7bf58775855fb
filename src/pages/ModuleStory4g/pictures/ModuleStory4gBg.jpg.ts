/*
 * Paints the last page's sky, with the same dusk as TheEnd.png.
 */
import { bareSky } from '../../../pictures/cards/smallWorld.ts';
import { dusk } from './dusk.ts';

export default bareSky('end', dusk);
