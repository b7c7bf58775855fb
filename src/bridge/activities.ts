/** What a host can open a page with, where it has one: the breathing in the calm space, or the feelings game. */
import { type Actor, later } from '../stage/index.ts';
import { getUrlVars } from './query.ts';

declare global {
  var HA_InitGameOnPageLoad: (() => void) | undefined;
}

/** To the second breath. */
export function calmDown(): void {
  const within = (holder: Actor | undefined, name: string) => holder?.children.find(({ cue }) => cue.name === name)?.actor;
  const breathing = within(within(exportRoot, 'Page0'), 'animClip');
  if (!breathing) return;
  console.log('Start calm space');
  breathing.play(810);
}

/** The game begins when its stage is set. */
export function beginGame(): void {
  if (getUrlVars().game) later(100, () => globalThis.HA_InitGameOnPageLoad?.());
}
