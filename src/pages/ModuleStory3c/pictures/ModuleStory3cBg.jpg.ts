/** The room at its warmest: grapes for everybody. */
import { lunchRoom } from '../../../pictures/indoors/lunchRoom.ts';

export default lunchRoom({
  wall: ['#FFF6DE', '#F8DDA6'], panel: '#B7C7CF', floor: ['#E3BF86', '#CFA469'],
  glow: [520, 520, 560, '#FFF0D8', 0.6], haze: ['#FFFBE6', 0.2], sun: 0.75, clock: 40,
});
