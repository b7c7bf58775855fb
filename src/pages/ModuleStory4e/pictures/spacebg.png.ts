/** Space without a place: small, for no page shows it. */
import { stars } from '../../../pictures/nightSky.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
on.draw('#1D2759', on.everywhere);
stars(on, [0, 0, 1024, 768], 160);
export default on.svg();
