/** Cool and even: nothing in the room is as orange as Pelko is going to be. */
import { playroom } from '../../../pictures/indoors/playroom.ts';

export default playroom({
  wall: ['#EFF4F0', '#CFE0DC'], panel: { color: '#B7C7CF', top: 188 }, floor: ['#98A79E', '#7C8E84'], wood: '#F6FAF7',
  glow: [512, 420, 460, '#F2FAFA', 0.35], flags: ['#9DB6C2', '#CFDDE0', '#A9C4BC'], clock: 0, toys: ['rocket', 'drum'],
});
