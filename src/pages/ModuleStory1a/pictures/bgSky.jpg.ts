/** Where the ship lands. The school and the clouds come on stage. */
import { landingPlace } from '../../../pictures/outdoors/landingPlace.ts';

export default landingPlace(false);
