/** Which page of its module is shown, and when it is done. */
import { stopSounds } from '../sound/index.ts';
import { type Actor, forgetAlarms } from '../stage/index.ts';
import { beginGame } from './activities.ts';
import { endPulses } from './highlight.ts';
import { HA_ParseAction, HA_SetPageNumber } from './host.ts';

declare global {
  var exportRoot: Actor; // the module's main clip: there as soon as everything has loaded
}
let early: number | string | undefined; // the page that the host wished for before that
let done = false;

/** For the host: turns to another page of the module, or begins the same one anew. */
export function HA_NavigateToPageNumber(page: number | string): void {
  if (!globalThis.exportRoot) {
    early = page;
    return;
  }
  turnTo(page);
  beginGame();
}
export function keepEarlyWish(): void {
  if (early !== undefined) turnTo(early);
}

/** Where there is no such page, the first one. */
export function turnTo(page: number | string): void {
  HA_SetPageNumber(page);
  beginAnew();
  exportRoot.dismiss();
  exportRoot.stop();
  exportRoot.goTo(page);
}

/** Whatever came before falls silent; nothing of it waits or pulses on. */
export function beginAnew(): void {
  stopSounds();
  forgetAlarms();
  endPulses();
  skipHighlight = done = false;
}

/** The page is done: said once each time that it is shown. */
export function HA_Next(): void {
  if (done) return;
  done = true; // the host may turn the page before it answers
  HA_ParseAction('NEXT');
}

/** The last frame of a scene: it stands still, and the host turns the page. */
export function endPage(scene: Actor): void {
  scene.stop();
  HA_Next();
}
