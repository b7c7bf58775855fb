/** Sounds by file, and the host's hand on them. */
import { playSound, registerSound, sounding } from '../sound/index.ts';
import { HA_ParseAction, hasHost } from './host.ts';

declare global {
  var audioList: HTMLAudioElement[]; // who has played a file
}
globalThis.audioList = [];

/** Plays a file at once. */
export function PG_PlayAudio(file: string, loop = false, removeOld = false, volume?: number, onended?: () => void): void {
  if (removeOld) HA_RemoveAudio();
  registerSound(file, file); // its own name will do
  const player = playSound(file, loop ? -1 : 0, 0, volume);
  player.whenOver = onended;
  if (!audioList.includes(player.element)) audioList.push(player.element);
}

const inDocument = () => document.querySelectorAll('audio');

/** Stops and forgets all of them, and every one in the document. None of them reports an end. */
export function HA_RemoveAudio(): void {
  for (const player of sounding()) if (audioList.includes(player.element)) player.stop();
  audioList.length = 0;
  for (const element of inDocument()) {
    element.pause();
    element.remove();
  }
}
export function HA_StopAudio(): void {
  for (const element of inDocument()) {
    element.pause();
    element.currentTime = 0;
  }
}

/** Lets the host play a file, or plays it here where there is none. */
export function HA_PlayAudio(file: string): void {
  if (hasHost()) HA_ParseAction(`AUDIO|${file}`);
  else PG_PlayAudio(file);
}
