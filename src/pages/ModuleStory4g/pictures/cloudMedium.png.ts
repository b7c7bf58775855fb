/** The same cloud as in the morning, in the last light. */
import { cloud } from '../../../pictures/outdoors/clouds.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(165, 92);
cloud(on, 92, 46, 0.94, ['#F8DCD2', '#B48FB0']);
export default on.svg();
