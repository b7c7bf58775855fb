/** The greyest moment of the day. */
import { lunchRoom } from '../../../pictures/indoors/lunchRoom.ts';

export default lunchRoom({
  wall: ['#EFEDE5', '#D5D0C3'], panel: '#97AAB4', floor: ['#BBAE96', '#A09379'], wood: '#E6E4DC',
  glow: [60, 280, 300, '#DCE5E8', 0.22], haze: ['#93A2AA', 0.74], sun: 0, clock: 20,
});
