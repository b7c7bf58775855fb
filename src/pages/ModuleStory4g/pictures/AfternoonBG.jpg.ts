/** Where he landed this morning. Now the sun goes down behind the school; the last light falls past it on those who wave. */
import { evening } from '../../../pictures/outdoors/hours.ts';
import { landingPlace } from '../../../pictures/outdoors/landingPlace.ts';
import { fadeBelow } from '../../../pictures/upright.ts';

export default landingPlace(true, evening, (on) => {
  on.glow(596, 420, 130, '#FFE3B4', 0.95);
  fadeBelow(on, evening.sand[1]);
});
