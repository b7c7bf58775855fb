/** It grows warm again, from where Miss Rosa stands. */
import { lunchRoom } from '../../../pictures/indoors/lunchRoom.ts';

export default lunchRoom({
  wall: ['#F7F1E1', '#E8DABB'], panel: '#B0C1C9', floor: ['#CFB891', '#B59C77'],
  glow: [960, 330, 460, '#FFE6CC', 0.75], haze: ['#C9D6DA', 0.5], sun: 0,
});
