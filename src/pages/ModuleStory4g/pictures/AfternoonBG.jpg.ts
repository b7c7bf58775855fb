/** Where he landed this morning. Now the sun goes down behind the school; the last light falls past it on those who wave. */
import { evening } from '../../../pictures/outdoors/hours.ts';
import { landingPlace } from '../../../pictures/outdoors/landingPlace.ts';

const [, near] = evening.sand;
export default landingPlace(true, evening, ({ glow, draw, down, everywhere }) => {
  glow(596, 420, 130, '#FFE3B4', 0.95);
  draw(down(690, 766, [0, near, 0], [1, near]), everywhere); // an upright window goes on below in this colour, and the path ends before it
});
