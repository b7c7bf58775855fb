/** The host reads the page aloud; a page knows only how long that takes. */
import { later } from '../stage/index.ts';
import { HA_Debug } from './host.ts';

declare global {
  var hasNarration: boolean;
  var waitDuration: number; // milliseconds
  var skipHighlight: boolean; // the next call that was waiting for the narration is dropped
}
globalThis.hasNarration = true;
globalThis.waitDuration = 0;
globalThis.skipHighlight = false;

export function PG_ReadOn(): void { hasNarration = true; }
export function PG_ReadOff(): void { hasNarration = false; }
export const PG_HasNarration = (): boolean => hasNarration;
export function PG_SetDuration(seconds: number | string): void { waitDuration = Number(seconds) * 1000 + 500; } // and a breath
export const PG_WaitFor = (): number => waitDuration;

/** Calls when the narration is over, or so many milliseconds later (below 0: earlier). */
export function PG_ReadOrHighlight(onended?: () => void, adjustment = 0): void {
  if (!onended) return;
  const delay = waitDuration + adjustment;
  HA_Debug(`waits ${delay} ms, narration ${hasNarration}`);
  later(delay, () => {
    if (skipHighlight) skipHighlight = false;
    else onended();
  });
}

/** A tap came first: what still waits to light up stays dark. */
export function PG_SkipOtherHighlight(): void { skipHighlight = true; }
