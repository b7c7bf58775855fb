/** All that a page plays. Plain media elements: they work from a file address, too. */
import { Player } from './player.ts';

const files = new Map<string, string>(), players = new Map<string, Player[]>(), atOnce = 4, volume = 0.65;

/** Makes a file known under an id, without loading it. */
export function registerSound(file: string, id: string): void {
  if (!files.has(id)) files.set(id, file);
}

/** Loads a file ahead of time. */
export function loadSound(file: string, id: string): Promise<void> {
  registerSound(file, id);
  const { element } = player(file);
  return new Promise((ready, missing) => {
    const fail = () => missing(new Error(`${file} can’t be loaded`));
    if (element.error) fail(); // it was to be played before, and has said so then
    element.addEventListener('canplaythrough', () => ready(), { once: true });
    element.addEventListener('suspend', () => ready(), { once: true }); // a tablet may load the rest only when it is played
    element.addEventListener('error', fail, { once: true });
  });
}

/** One that is silent; where too many play the same file, the one that has come least far. */
function player(file: string): Player {
  const all = players.get(file) ?? [], silent = all.find(({ sounding }) => !sounding);
  if (silent) return silent;
  if (all.length === atOnce) return all.reduce((a, b) => (b.element.currentTime < a.element.currentTime ? b : a));
  const another = new Player(file);
  players.set(file, [...all, another]);
  return another;
}

/** Plays a sound, `loop` times more (below 0: without end), from `offset` milliseconds on. Give it a `whenOver` to hear of its end. */
export function playSound(id: string, loop = 0, offset = 0, loud = volume): Player {
  if (!files.has(id)) console.warn(`There is no sound called ${id}`);
  const one = player(files.get(id) ?? id);
  one.play(loud, loop, offset);
  return one;
}

export const sounding = (): Player[] => [...players.values()].flat().filter((one) => one.sounding);

/** What is stopped never reports an end. */
export function stopSounds(): void {
  for (const one of sounding()) one.stop();
}
