/** Sounds by id. Plain media elements: they work from a file address, too. */
interface Sound { file: string; playing: Set<HTMLAudioElement>; ready?: HTMLAudioElement | undefined }
const sounds = new Map<string, Sound>(), atOnce = 4;
let volume = 1;

/** Makes a file known under an id, without loading it. */
export function registerSound(file: string, id: string): void {
  if (!sounds.has(id)) sounds.set(id, { file, playing: new Set() });
}

/** Loads a file ahead of time. */
export function loadSound(file: string, id: string): Promise<void> {
  registerSound(file, id);
  return new Promise((ready, missing) => {
    const element = new Audio();
    element.preload = 'auto';
    element.addEventListener('canplaythrough', () => ready(), { once: true });
    element.addEventListener('suspend', () => ready(), { once: true }); // a tablet may load the rest only when it is played
    element.addEventListener('error', () => missing(new Error(`${file} can’t be loaded`)), { once: true });
    element.src = file;
    element.load();
    sounds.get(id)!.ready = element;
  });
}

export function setVolume(master: number): void {
  volume = master;
}

/** Lets it be heard. What can't play reports 'ended' at once: nobody waits for it in vain. What was silenced on purpose does not. */
export function start(element: HTMLAudioElement): void {
  element.play().catch(({ name }: Error) => { if (name !== 'AbortError') element.dispatchEvent(new Event('ended')); });
}

/** Plays a sound, `loop` times more, from `offset` milliseconds on, and reports 'ended'. */
export function playSound(id: string, loop = 0, offset = 0): HTMLAudioElement | undefined {
  const sound = sounds.get(id);
  if (!sound) {
    console.warn(`There is no sound called ${id}`);
    return undefined;
  }
  const { playing, ready } = sound, element = ready ?? new Audio(sound.file);
  sound.ready = undefined;
  if (playing.size >= atOnce) {
    const latest = [...playing].reduce((a, b) => (b.currentTime < a.currentTime ? b : a));
    latest.pause();
    playing.delete(latest);
  }
  playing.add(element);
  let rounds = loop;
  element.addEventListener('ended', (event) => {
    if (!rounds || !element.ended) { // over, or never heard
      playing.delete(element);
      return;
    }
    event.stopImmediatePropagation();
    rounds--;
    start(element);
  });
  element.volume = volume;
  if (offset) element.currentTime = offset / 1000;
  start(element);
  return element;
}

export const sounding = (): HTMLAudioElement[] => [...sounds.values()].flatMap(({ playing }) => [...playing]);

/** What is stopped never reports an end. */
export function stopSounds(): void {
  for (const { playing } of sounds.values()) {
    for (const element of playing) element.pause();
    playing.clear();
  }
}
