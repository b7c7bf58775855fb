/** Under the menu a page rests: its clock stands still, its sounds pause, and both go on from there. */
import { sounding } from '../sound/index.ts';
import { holdClock } from '../stage/index.ts';

export function rest(yes: boolean): void {
  holdClock(yes);
  for (const player of sounding()) {
    if (yes) player.element.pause();
    else player.resume();
  }
}
