/** The stars that come out over the sky, and among them the planet from Pelko's book. */
import { put } from '../../../cast/kit.ts';
import { planet } from '../../../cast/places/homePlanet.ts';
import { sparkle, stars } from '../../../pictures/nightSky.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(), { draw, glow, svg } = on;
stars(on, [0, 24, 1024, 536], 110);
const bright = [
  [96, 118, 15], [232, 62, 10], [182, 372, 11], [64, 300, 8], [330, 190, 8], [704, 70, 10], [742, 246, 8], [934, 330, 12], [986, 180, 8], [858, 468, 9], [300, 500, 8],
] as const;
for (const [x, y, size] of bright) sparkle(on, x, y, size);
glow(866, 128, 74, '#C9FFB0', 0.34);
for (const [color, outline] of planet()) draw(color as string, put(outline, 866, 126, 0, 0.52));
export default svg();
