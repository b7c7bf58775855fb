/** A cloud before the sun: only the grapes have any colour left. */
import { lunchRoom } from '../../../pictures/indoors/lunchRoom.ts';

export default lunchRoom({
  wall: ['#F3F0E6', '#DCD6C6'], panel: '#9DB0B9', floor: ['#C4B59A', '#A99A80'], wood: '#EFEDE4',
  glow: [60, 280, 360, '#E4ECEE', 0.3], haze: ['#A9B7BD', 0.6], sun: 0, clock: 15,
});
