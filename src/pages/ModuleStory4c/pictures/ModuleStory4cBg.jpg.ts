/** A quiet afternoon for building towers. */
import { pool } from '../../../pictures/indoors/furniture.ts';
import { playroom } from '../../../pictures/indoors/playroom.ts';

/**
 * Colours, clock and toys go to the shared playroom; the function then lays a dark pool on the
 * floor, centred low on the page.
 */
export default playroom({
  wall: ['#F2F3F2', '#D5DCE4'], panel: { color: '#B7C7CF', top: 220 }, floor: ['#B0B6C0', '#9298A6'], wood: '#F6F7FA',
  glow: [620, 380, 460, '#F6FAFF', 0.35], flags: ['#9DB2C6', '#D0DAE3', '#A9B4CE'], clock: 30, toys: ['rocket', 'drum', 'pen'],
}, (on) => pool(on, 530, 694, 500, '#3B4154', 0.36));
