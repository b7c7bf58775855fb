import { cloud } from '../../../pictures/outdoors/clouds.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(165, 92);
cloud(on, 92, 46, 0.94); // on the landing page its left edge lies just outside the stage, where nothing is painted
export default on.svg();
