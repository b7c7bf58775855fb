/** Lunchtime: the sun stands in the window. */
import { lunchRoom } from '../../../pictures/indoors/lunchRoom.ts';

export default lunchRoom({
  wall: ['#FCF4E2', '#F3DEB4'], panel: '#B7C7CF', floor: ['#DDBF8F', '#C8A574'],
  glow: [40, 300, 420, '#FFFFFF', 0.5], haze: ['#FFFFFF', 0.25], sun: 0.6, clock: 0,
});
