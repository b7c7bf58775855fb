/** Which page of its module is shown, and when it is done. */
import { setVolume, stopSounds } from '../sound/index.ts';
import { type Actor, forgetAlarms, later } from '../stage/index.ts';
import { endPulses } from './highlight.ts';
import { HA_ParseAction, HA_SetPageNumber } from './host.ts';
import { PG_ReadOff, PG_ReadOn, PG_SetDuration } from './narration.ts';
import { getUrlVars } from './query.ts';

declare global {
  var exportRoot: Actor; // the module's main clip: there as soon as everything has loaded
  var HA_InitGameOnPageLoad: (() => void) | undefined;
}
let asked: number | string | undefined; // the page that the host wished for too early
let done = false;

/** For the host: turns to another page of the module, or begins the same one anew. */
export function HA_NavigateToPageNumber(page: number | string): void {
  if (!globalThis.exportRoot) {
    asked = page;
    return;
  }
  turnTo(page);
  beginGame();
}

/** Where there is no such page, the first one. */
function turnTo(page: number | string): void {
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

/** When the files begin to load: what the host says of the narration. */
export function PG_PageLoading(): void {
  console.log('PG_PageLoading');
  const { narration, duration } = getUrlVars();
  if (narration) PG_ReadOn();
  else PG_ReadOff();
  if (duration) PG_SetDuration(duration);
}

/** When all is there, just before the first tick: what the host wants to see. */
export function PG_PageLoaded(): void {
  console.log('PG_PageLoaded');
  const { goto, calmSpace } = getUrlVars();
  setVolume(0.65);
  if (goto) turnTo(goto);
  if (asked !== undefined) turnTo(asked);
  if (calmSpace) calmDown();
  beginGame();
}

/** To the second breath in the calm space, where there is one. */
function calmDown(): void {
  const within = (holder: Actor | undefined, name: string) => holder?.children.find(({ cue }) => cue.name === name)?.actor;
  const breathing = within(within(exportRoot, 'Page0'), 'animClip');
  if (!breathing) return;
  console.log('Start calm space');
  breathing.play(810);
}

/** The feelings game, where there is one, begins when its stage is set. */
function beginGame(): void {
  if (getUrlVars().game) later(100, () => globalThis.HA_InitGameOnPageLoad?.());
}
