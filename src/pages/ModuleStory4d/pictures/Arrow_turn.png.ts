/** Turn the key! It rocks about his side, and the key shows through its middle. */
import { turn } from '../../../pictures/arrows.ts';

export default turn();
