/** The big tree, under a grey sky: broad enough to hide under. Its shadow lies on the stage. */
import { limb, type Point, shape } from '../../../cast/kit.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(250, 374), { draw } = on;
const leaf = '#6F9F7B', dark = '#5B8A6B', light = '#86B28C', bark = '#8C7965', shade = '#78664F';

draw(bark, shape([[78, 366, 5], [106, 336], [113, 280], [100, 190, 0], [150, 190, 0], [137, 280], [146, 336], [176, 366, 5], [127, 371]]));
draw(bark, limb([[126, 266, 20], [162, 228, 15], [186, 190, 10]]));
draw(shade, shape([[78, 366, 5], [106, 336], [113, 280], [108, 225, 0], [117, 225, 0], [121, 284], [115, 340], [98, 369, 4]]));

// two broad lobes, and one notch between them where the branches part
const left: Point[] = [[138, 204, 0], [114, 232], [66, 240], [22, 212], [5, 168]], right: Point[] = [[240, 176], [204, 216], [160, 220]];
draw(leaf, shape([[5, 140], [12, 98], [46, 62], [68, 24], [122, 3], [176, 15], [202, 50], [234, 82], [245, 130], ...right, ...left]));
draw(dark, shape([[4, 150, 3], [22, 184], [62, 204], [108, 200], ...left]));
draw(dark, shape([[244, 150, 3], ...right, [150, 213, 3], [196, 202]]));
draw(light, shape([[104, 5, 3], [122, 3], [176, 15], [202, 50], [234, 82], [245, 134, 3], [222, 98], [184, 78], [164, 40]]));
export default on.svg();
