/** Which page of its module is shown. */
import { setVolume, stopSounds } from '../sound/index.ts';
import { type Actor, later } from '../stage/index.ts';
import { HA_RemoveAudio } from './audio.ts';
import { beginAnew, HA_SetPageNumber } from './host.ts';
import { forgetWaiting, PG_ReadOff, PG_ReadOn, PG_SetDuration } from './narration.ts';
import { getUrlVars } from './query.ts';

declare global {
  var exportRoot: Actor; // the module's main clip: there as soon as everything has loaded
  var HA_InitGameOnPageLoad: (() => void) | undefined;
}
let asked: number | string | undefined; // the page that the host wished for too early

/** For the host: turns to another page of the module. */
export function HA_NavigateToPageNumber(page: number | string): void {
  if (!globalThis.exportRoot) {
    asked = page;
    return;
  }
  HA_SetPageNumber(page);
  turnTo(page);
}

/** Where there is no such page, the first one. The page that is left falls silent, and begins anew when it is opened again. */
function turnTo(page: number | string): void {
  if (exportRoot.frameAt(page) !== exportRoot.frame) {
    beginAnew();
    forgetWaiting();
    HA_RemoveAudio();
    stopSounds();
    exportRoot.dismiss();
  }
  exportRoot.stop();
  exportRoot.goTo(page);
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
  const { goto, calmSpace, game } = getUrlVars();
  if (goto) HA_NavigateToPageNumber(goto);
  if (calmSpace) {
    console.log('Start calm space');
    exportRoot.find('Page0').find('animClip').play(810); // the second breath in has just begun
  }
  if (game) later(100, () => HA_InitGameOnPageLoad?.());
  setVolume(0.65);
  if (asked !== undefined) HA_NavigateToPageNumber(asked);
}

/** For the host: shows another address in the start page's frame, from the start page itself or from within the frame. */
export function PG_Navigate(url: string): void {
  const frame = document.getElementById('frame') ?? outside()?.getElementById('frame');
  if (frame) (frame as HTMLIFrameElement).src = url;
}
function outside(): Document | undefined {
  try {
    return window.parent.document;
  } catch {
    return undefined; // a browser may keep local pages apart
  }
}
