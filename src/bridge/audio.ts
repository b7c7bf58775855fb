/** Sounds by file, beside those that a page knows by id. */
import { start } from '../sound/index.ts';
import { HA_ParseAction, hasHost } from './host.ts';

declare global {
  var audioList: HTMLAudioElement[];
}
globalThis.audioList = [];

/** Plays a file at once. */
export function PG_PlayAudio(file: string, loop: boolean, removeOld: boolean, volume: number, onended?: () => void): void {
  if (removeOld) HA_RemoveAudio();
  const element = new Audio(file);
  audioList.push(element);
  element.loop = Boolean(loop);
  element.volume = Math.min(1, Math.max(0, volume));
  if (onended) element.addEventListener('ended', onended, { once: true });
  start(element);
}

const inDocument = () => document.querySelectorAll('audio');
function halt(element: HTMLAudioElement): void {
  element.pause();
  element.currentTime = 0;
}

/** Stops and forgets all of them. None of them reports an end. */
export function HA_RemoveAudio(): void {
  const old = audioList.splice(0);
  for (const element of old) halt(element);
  for (const element of inDocument()) {
    element.pause();
    element.remove();
  }
}
export function HA_StopAudio(): void {
  for (const element of inDocument()) halt(element);
}

/** Lets the host play a file, or plays it here where there is none. */
export function HA_PlayAudio(file: string): void {
  if (hasHost()) HA_ParseAction(`AUDIO|${file}`);
  else PG_PlayAudio(file, false, false, 0.65);
}
