/** The rope again, and the sun is back: a wide clear sky, for everything that one could say. */
import { cloud } from '../../../pictures/outdoors/clouds.ts';
import { bright } from '../../../pictures/outdoors/hours.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 3.9, back: 2.8, hour: bright });
cloud(on, 96, 262, 0.8);
export default on.svg();
