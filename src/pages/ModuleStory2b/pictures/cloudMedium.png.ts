import { cloud } from '../../../pictures/outdoors/clouds.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(165, 92);
cloud(on, 77, 46); // here its right edge lies just outside the stage, where nothing is painted
export default on.svg();
