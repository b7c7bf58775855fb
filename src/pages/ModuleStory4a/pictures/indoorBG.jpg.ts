/** The same classroom as on the first day. */
import { classroom } from '../../ModuleStory1b/pictures/indoorBG.jpg.ts';

export default classroom();
