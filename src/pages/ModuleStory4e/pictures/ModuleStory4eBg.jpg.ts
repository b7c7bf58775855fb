/** The playroom with its curtains drawn, for breathing slowly. It is wide: no window is wider. The only light comes from Pelko's helmet. */
import { block, hole, limb, oval, shape } from '../../../cast/kit.ts';
import { clock, flags } from '../../../pictures/indoors/furniture.ts';
import { ground, room } from '../../../pictures/indoors/room.ts';
import { cloth } from '../../../pictures/indoors/theatre.ts';
import { type Sheet, sheet } from '../../../pictures/sheet.ts';
import { fadeAbove, fadeBelow } from '../../../pictures/upright.ts';

/** The window, with the afternoon behind its curtains. They are shut tight: a bright slit would hold Pelko like a string. */
function curtains(on: Sheet): void {
  const { draw, glow } = on, right = block(526, 64, 776, 446, 8), left = block(284, 64, 534, 446, 8);
  draw('#2E3158', shape([[272, 66, 4], [772, 66, 4], [764, 460, 8], [276, 460, 8]]), 0.35);
  for (const half of [left, right]) cloth(on, half, ['#746AA8', '#655C9A', '#8579B8'], 4);
  glow(530, 250, 260, '#FFCBB0', 0.3, left + right);
  draw('#B9A3C6', limb([[256, 62, 12], [804, 62, 12]]) + oval(244, 50, 24, 24) + oval(792, 50, 24, 24));
}

/** Toys that have gone to bed, for those who see more of the room. */
function shelf({ draw }: Sheet): void {
  draw('#33305A', oval(-380, 520, 330, 34), 0.3);
  draw('#75699F', block(-352, 352, -78, 536, 8));
  draw('#4B4578', block(-338, 366, -92, 440, 4) + block(-338, 454, -92, 528, 4));
  draw('#8E80BC', block(-326, 386, -308, 440, 3) + block(-304, 378, -288, 440, 3) + block(-284, 392, -262, 440, 3)
    + oval(-190, 392, 48, 48) + block(-320, 484, -276, 528, 4) + block(-270, 484, -226, 528, 4) + block(-296, 458, -252, 480, 4));
  draw('#6F8FB4', shape([[-240, 440, 3], [-218, 380, 3], [-200, 440, 3]]) + oval(-170, 470, 58, 58));
}
/** A heap of cushions. */
function cushions({ draw }: Sheet): void {
  draw('#33305A', oval(1100, 560, 280, 44), 0.3);
  draw('#7F70AC', oval(1120, 494, 150, 94, 0.35));
  draw('#6F8FB4', oval(1236, 500, 138, 90, 0.35));
  draw('#A78FC0', oval(1174, 432, 140, 86, 0.35));
}

const on = sheet(1800, 768, -388);
const dusk = { wall: ['#4D5288', '#6A6298'], floor: ['#6B5C86', '#453F6B'], wood: '#7F7AB4', ceiling: '#4D5288', glow: [530, 330, 560, '#B9E9FF', 0.32] } as const;
export default room(dusk, { color: '#484F82', top: 190 }, ({ draw, glow, group }) => {
  flags(on, 200, '#9791C4', ['#5D669A', '#7C77AC', '#666FA6']);
  group('opacity="0.4"', () => clock(on, 2, 30));
  curtains(on);
  // both stand close to the stage: beside a very wide window's picture its outermost strips are seen once more
  group('transform="translate(41 95) scale(0.82)"', () => shelf(on));
  group('transform="translate(-19 29) scale(0.95)"', () => cushions(on));
  const rug = oval(40, 548, 980, 196, 0.08);
  draw('#8A6F9E', rug, 0.75);
  draw('#C9B4D2', oval(66, 558, 928, 176, 0.08) + hole(oval(80, 563, 900, 166, 0.08)), 0.5);
  glow(530, 640, 420, '#C9F2FF', 0.5, block(-388, ground, 1412, 778));
  fadeAbove(on, '#4D5288', 40);
  fadeBelow(on, '#453F6B', 740);
}, on);
