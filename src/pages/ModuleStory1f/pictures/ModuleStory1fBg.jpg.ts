/** The rope again, and the sun is back: a wide clear sky, for everything that one could say. Who has drawn a fifth friend on the ground? */
import { chalkFriends } from '../../../pictures/outdoors/chalk.ts';
import { cloud } from '../../../pictures/outdoors/clouds.ts';
import { lying } from '../../../pictures/outdoors/ground.ts';
import { bright } from '../../../pictures/outdoors/hours.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 4.4, back: 2.8, hour: bright });
cloud(on, 96, 262, 0.8);
lying(on, 330, 628, 820, '#FFF6D2', 0.6, 0.26); // the sun lies on the game
chalkFriends(on, 652, 688, 0.86, true);
export default on.svg();
