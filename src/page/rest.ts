/** Under the menu a page rests: its clock stands still, its sounds pause, and both go on from there. */
import { sounding, start } from '../sound/index.ts';
import { holdClock } from '../stage/index.ts';

let paused: HTMLAudioElement[] = [];

export function rest(yes: boolean): void {
  holdClock(yes);
  if (yes) {
    const heard = [...sounding(), ...audioList].filter((element) => !element.paused);
    for (const element of heard) element.pause();
    paused.push(...heard);
  } else {
    paused.forEach(start);
    paused = [];
  }
}
