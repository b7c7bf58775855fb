/** Where he landed this morning. Now the sun goes down behind the school. */
import { evening } from '../../../pictures/outdoors/hours.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { hour: evening });
export default on.svg();
