import { night } from './night.ts';

// Wide enough for a window 2.3 times as wide as high. The stage shows its stars 5 units to the right of the middle: so does this.
export default night(1800, -393);
