/** What a page learns from its address when it opens. */
import { beginGame, calmDown } from './activities.ts';
import { PG_ReadOff, PG_ReadOn, PG_SetDuration } from './narration.ts';
import { getUrlVars } from './query.ts';
import { keepEarlyWish, turnTo } from './turning.ts';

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
  if (goto) turnTo(goto);
  keepEarlyWish();
  if (calmSpace) calmDown();
  beginGame();
}
