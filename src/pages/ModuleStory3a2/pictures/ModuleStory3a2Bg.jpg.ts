/** The sun has come round to the grapes. */
import { lunchRoom } from '../../../pictures/indoors/lunchRoom.ts';

export default lunchRoom({
  wall: ['#FCF4E2', '#F3DEB4'], panel: '#B7C7CF', floor: ['#DFC08D', '#C9A470'],
  glow: [150, 380, 380, '#FFF6EA', 0.6], haze: ['#FFFBE6', 0.25], sun: 0.68, clock: 5,
});
