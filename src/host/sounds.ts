/** The voice of the book: the narrator, the music or the air beneath a page, and the paper itself. */
const volume = 0.65; // as loud as the pages' own sounds

const newPlayer = () => Object.assign(new Audio(), { volume });
const narrator = newPlayer(), band = newPlayer(), paper = newPlayer();

const ignore = () => {}; // missing or refused: the book goes on
const kept = new Map<string, string>();
const file = (recording: string) => kept.get(recording) ?? `Content/audio/${recording}.mp3`;

/** Fetches a recording ahead of its page. */
export async function keep(recording?: string): Promise<void> {
  if (!recording || kept.has(recording)) return;
  const answer = await fetch(file(recording)).catch(ignore);
  if (answer?.ok) kept.set(recording, URL.createObjectURL(await answer.blob()));
}

function put(player: HTMLAudioElement, recording?: string): void {
  if (recording) player.src = file(recording);
  else player.removeAttribute('src');
  player.load();
}

let lull = 0;
export function narrate(recording?: string, silence = 0): void {
  lull = silence;
  put(narrator, recording);
}
let fading = 0;
export function accompany(recording?: string): void {
  cancelAnimationFrame(fading);
  band.loop = Boolean(recording?.endsWith('ambient'));
  band.volume = volume;
  put(band, recording);
}
export const speaking = (): boolean => !narrator.paused && !narrator.error && !(narrator.currentTime > narrator.duration - lull);

/** Lets everything sound that is not over yet. A tune waits for the narrator, air does not. */
export function play(): void {
  for (const player of [narrator, band]) {
    const later = player === band && !band.loop && speaking();
    if (player.hasAttribute('src') && !player.ended && !later) player.play().catch(ignore);
  }
}
narrator.addEventListener('ended', play);
narrator.addEventListener('error', play);

export function pause(): void {
  narrator.pause();
  band.pause();
}

/** The page is left: its music dies away while it turns. */
export function fade(): void {
  const softer = () => {
    band.volume = Math.max(0, band.volume - 0.03);
    if (band.volume) fading = requestAnimationFrame(softer);
    else band.pause();
  };
  if (!band.paused) softer();
}

export function rustle(sound: string): void {
  put(paper, `Common/${sound}`);
  paper.play().catch(ignore);
}
