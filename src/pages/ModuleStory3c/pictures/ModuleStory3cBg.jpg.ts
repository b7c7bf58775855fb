/** The room at its warmest: grapes for everybody. */
import { lunchRoom } from '../../../pictures/indoors/lunchRoom.ts';

export default lunchRoom({
  wall: ['#FFF6DE', '#F8DDA6'], panel: '#B7C7CF', floor: ['#D3A36B', '#BD8A52'],
  glow: [520, 520, 560, '#FFF0D8', 0.6], haze: ['#FFFBE6', 0.2], sun: 0.55,
});
