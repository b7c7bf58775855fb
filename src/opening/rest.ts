/** Under the menu a page rests, and while nobody sees it: its clock stands still, its sounds pause, and both go on from there. */
import { sounding } from '../sound/index.ts';
import { holdClock } from '../stage/index.ts';

let wished = false;

export function rest(yes: boolean): void {
  wished = yes;
  settle();
}

/** Asked whenever the page is hidden or seen again: an app in the background would go on singing, ahead of the words. */
export function settle(): void {
  const rests = wished || document.hidden;
  holdClock(rests);
  for (const player of sounding()) {
    if (rests) player.element.pause();
    else if (!player.element.ended) player.resume(); // it may be over, and not have said so yet
  }
}
