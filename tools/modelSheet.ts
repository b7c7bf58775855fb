/** The model sheet of the four classmates: how each is put together, in every view and mood. `npm run models` paints it. */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { childEar, childFace } from '../src/cast/children/face.ts';
import * as greta from '../src/cast/children/greta.ts';
import * as ken from '../src/cast/children/ken.ts';
import { feelings, type Mood } from '../src/cast/children/looks.ts';
import * as mina from '../src/cast/children/mina.ts';
import * as omar from '../src/cast/children/omar.ts';
import { figure } from '../src/pictures/figure.ts';
import { sheet } from '../src/pictures/sheet.ts';
import { type Clip, drawing } from '../src/stage/index.ts';

/**
 * Rows further down cover those above: far limbs come first, and an arm listed before the body
 * passes behind it. A skew of [0, 180] mirrors a part left to right, which is how one leg drawing
 * can face either way. The keys must match the names in the loop below.
 */
const standing = {
  omar: drawing([0, 0, 240, 380], () => [
    { part: omar.farLeg, x: 136, y: 315, scale: 1.06, pin: [33, 52] },
    { part: omar.nearLeg, x: 114, y: 320, scale: 1.06, pin: [33, 52] },
    { part: omar.body, x: 104, y: 241, scale: 1.28, pin: [27, 46] },
    { part: omar.head('turned', 'excited'), x: 113, y: 95, scale: 0.7, pin: [156, 132] },
    ...omar.arm([[124, 206, 16], [160, 232, 14], [200, 214, 12]], 'point', -1),
  ]),
  ken: drawing([0, 0, 240, 380], () => [
    { part: ken.farLeg, x: 92, y: 318, scale: 1.06, skew: [0, 180], pin: [33, 52] },
    { part: ken.nearLeg, x: 138, y: 320, scale: 1.06, pin: [33, 52] },
    ...ken.arm([[90, 206, 16], [48, 214, 14], [20, 180, 12]], 'open', 1),
    ...ken.arm([[140, 206, 16], [182, 214, 14], [210, 180, 12]], 'open', -1),
    { part: ken.body, x: 115, y: 242, scale: 1.26, pin: [27, 46] },
    { part: ken.head('front', 'laughing'), x: 115, y: 95, scale: 0.7, pin: [156, 132] },
  ]),
  greta: drawing([0, 0, 240, 380], () => [
    { part: greta.farLeg, x: 94, y: 311, scale: 1.06, skew: [0, 180], pin: [33, 52] },
    { part: greta.nearLeg, x: 115, y: 316, scale: 1.06, skew: [0, 180], pin: [33, 52] },
    ...greta.arm([[100, 206, 17], [68, 226, 14], [90, 252, 12]], 'resting', 1),
    { part: greta.body, x: 117, y: 242, scale: 1.2, skew: [0, 180], pin: [37, 48] },
    ...greta.arm([[134, 206, 17], [164, 228, 14], [142, 250, 12]], 'resting', -1),
    { part: greta.head('turned', 'cross'), x: 117, y: 95, scale: 0.7, skew: [0, 180], pin: [156, 132] },
  ]),
  mina: drawing([0, 0, 240, 380], () => [
    { part: mina.farLeg, x: 131, y: 316, pin: [33, 52] },
    { part: mina.nearLeg, x: 112, y: 321, pin: [33, 52] },
    ...mina.arm([[126, 220, 16], [168, 242, 13], [206, 234, 12]], 'open', -1),
    { part: mina.body, x: 104, y: 251, pin: [44, 49] },
    ...mina.arm([[82, 220, 16], [64, 250, 13], [62, 278, 12]], 'flat', 1),
    { part: mina.head('turned', 'calm'), x: 113, y: 118, scale: 0.68, turn: -5, pin: [156, 132] },
  ]),
};

/** A head from behind: ears, skull and hair. */
const behind = (hair: Clip, skin?: string) => drawing([-30, -30, 372, 320], () => [
  { part: childEar, x: -9, y: 152, skew: [0, 180], pin: [17.6, 25.5], ...(skin && { tint: [skin, 1] }) },
  { part: childEar, x: 321, y: 152, pin: [17.6, 25.5], ...(skin && { tint: [skin, 1] }) },
  { part: childFace, ...(skin && { tint: [skin, 1] }) },
  { part: hair },
]);
/**
 * Where no skin is given, the tint is left out altogether and ears and skull keep the colour they
 * are drawn in.
 */
const backs = { omar: behind(omar.curlsBehind, omar.skin), ken: behind(ken.hairBehind, ken.skin), greta: behind(greta.hairBehind), mina: behind(mina.hairBehind) };

/**
 * Each mood has a column of 142, so a new one in feelings widens the sheet by itself. The heads at
 * the top right don't count towards the width: they reach x 1600, and eleven moods would give only
 * 1582.
 */
const moods = Object.keys(feelings) as Mood[], on = sheet(142 * moods.length + 20, 1400);
// The ground has to be painted first, or it would cover the figures.
on.draw('#B7C7CF', on.everywhere);
/**
 * The pin makes x and y the middle of the head, not its corner, so heads line up with the centred
 * captions.
 */
const show = (part: Clip, x: number, y: number) => figure(on, part, { x, y, scale: 0.34, pin: [156, 131] });
// One order serves both halves of the sheet: it places the standing figures from left to right and
// the rows of moods from top to bottom.
for (const [row, [name, child]] of Object.entries({ omar, ken, greta, mina }).entries()) {
  const who = name as keyof typeof standing;
  // Figures are 240 wide and stand 270 apart, so the fourth runs from 850 to 1090 and stays clear
  // of the extra heads, which begin around 1200.
  figure(on, standing[who], { x: 40 + row * 270, y: 20 });
  for (const [i, part] of [child.head('side', 'calm'), child.head('up', 'startled'), backs[who]].entries()) show(part, 1260 + 170 * i, 70 + row * 100);
  // Two lines of heads for each child, 115 apart, and 240 from child to child. The last child's
  // are at 1210 and 1325, which just fits the height of 1400.
  for (const [i, mood] of moods.entries()) {
    show(child.head('front', mood), 80 + 142 * i, 490 + row * 240);
    show(child.head('turned', mood), 80 + 142 * i, 605 + row * 240);
  }
}
// The captions sit between the standing figures, which end at 400, and the first heads, centred on
// 490.
for (const [i, mood] of moods.entries())
  on.add(`<text x="${80 + 142 * i}" y="428" text-anchor="middle" font-family="sans-serif" font-size="15" fill="#41525A">${mood}</text>`);

/**
 * Painted into the system's temporary folder, where each run replaces the sheet before it.
 */
const path = join(tmpdir(), 'children.png');
writeFileSync(path, await sharp(Buffer.from(on.svg())).png().toBuffer());
console.log(path);
