/** Late light, on the floor between Pelko and the planets that he is going to run into. */
import { sunPatch } from '../../../pictures/indoors/furniture.ts';
import { playroom } from '../../../pictures/indoors/playroom.ts';

export default playroom({
  wall: ['#F6F0E8', '#E6D2C4'], panel: { color: '#9DB0B9', top: 220 }, floor: ['#CDB09C', '#AE9080'],
  glow: [660, 400, 380, '#FFE9DA', 0.34], flags: ['#8CA2AF', '#B7C4C8', '#A9A0AF'], clock: 80, toys: ['rocket', 'block', 'drum', 'pen'],
}, (on) => sunPatch(on, [550, 560, 880], [744, 250, 720], '#FFE6BE', 0.7));
