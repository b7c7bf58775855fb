/*
 * Paints the bare sky that lies behind the title card.
 */
import { bareSky } from '../../../pictures/cards/smallWorld.ts';

export default bareSky(1);
