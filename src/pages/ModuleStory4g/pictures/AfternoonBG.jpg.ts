/** Where he landed this morning. Now the sun goes down behind the school. */
import { evening } from '../../../pictures/outdoors/hours.ts';
import { landingPlace } from '../../../pictures/outdoors/landingPlace.ts';

export default landingPlace(true, evening);
