/** What is heard beside a page's own sounds: the bell, the narrator, the music or the air, and the paper itself. */
import { file } from './kept.ts';

const volume = 0.65; // as loud as the pages' own sounds

const newPlayer = () => Object.assign(new Audio(), { volume });
const bell = newPlayer(), narrator = newPlayer(), band = newPlayer(), paper = newPlayer(), button = newPlayer();

const lent: HTMLAudioElement[] = (globalThis.players = []), enough = 24; // for all pages that turn before the next tap
let letIn = false;

/**
 * Call it under every finger, for one that slid does not count: some browsers let sound in only through players that were made or loaded
 * there. The pages borrow theirs. A recording is loaded only once: later it may be on its way, or half read.
 */
export function admit(): void {
  while (lent.length < enough) lent.push(new Audio());
  for (const player of [bell, narrator, band, paper, button, ...lent]) if (player.paused && !(letIn && player.hasAttribute('src'))) player.load();
  letIn = true;
}

function put(player: HTMLAudioElement, recording?: string): void {
  if (recording) player.src = file(recording);
  else player.removeAttribute('src');
  player.load();
}

let lull = 0; // seconds of silence at the end of what the narrator reads
let refused = false; // the browser lets no sound in
let resting = false; // the book waits, and all players with it

/** Gives the narrator what he reads next, or nothing: `play` lets him begin. */
export function narrate(recording?: string, silence = 0): void {
  lull = silence;
  put(narrator, recording);
}
/** Somebody else speaks. */
export function hush(): void {
  if (!narrator.hasAttribute('src') || narrator.error) return; // nobody heard him: the reader still decides when to go on
  narrate();
  takeTurns(); // a tune may have waited for him
}

let fading = 0;
/** The same for the band; `rings` is heard before the narrator begins. */
export function accompany(recording?: string, rings?: string): void {
  cancelAnimationFrame(fading);
  band.loop = Boolean(recording?.endsWith('ambient'));
  band.volume = volume;
  put(band, recording);
  put(bell, rings);
}

const isPlaying = (player: HTMLAudioElement) => !player.paused && !player.error;
export const isSpeaking = (): boolean => isPlaying(bell) || (isPlaying(narrator) && !(narrator.currentTime > narrator.duration - lull));
/** A page's sound is heard, unless it has stopped in the middle because the line is too slow. */
const isHeard = ({ paused, currentTime, readyState }: HTMLAudioElement) => !paused && currentTime > 0 && readyState > HTMLMediaElement.HAVE_CURRENT_DATA;
/** A tune after the narrator is heard to its end, and so is what sounds on the page. */
export const isSounding = (players: readonly HTMLAudioElement[]): boolean =>
  isSpeaking() || (isPlaying(band) && !band.loop) || players.some((player) => isHeard(player) && !player.loop);
export const figureSpeaks = (players: readonly HTMLAudioElement[]): boolean =>
  players.some((player) => isHeard(player) && built.voices.some((voice) => player.src.endsWith(voice)));

const nearEnd = 1; // second: there a player may just be done
/** Has something from outside stopped the bell, the narrator or one of these in the middle: a phone that rings, headphones pulled out? */
export const isCutOff = (players: readonly HTMLAudioElement[]): boolean =>
  !resting && [bell, narrator, ...players].some(({ paused, currentTime, duration }) => paused && currentTime > 0 && currentTime < duration - nearEnd);

/** Does one of these or of the host's own go on by itself, because somebody has pressed a key on the headphones? */
export const resumes = (players: readonly HTMLAudioElement[]): boolean => [bell, narrator, band, ...players].some(isPlaying);

/** Where the browser lets no sound in, or the recording is missing, nobody reads aloud. */
export const isMute = (): boolean => refused || (narrator.hasAttribute('src') && narrator.error !== null);

/** Lets everything sound that is not over yet. */
export function play(): void {
  resting = false;
  takeTurns();
}
/** The narrator waits for the bell, a tune for the narrator; air waits for nobody. While the book rests, all of them do. */
function takeTurns(): void {
  if (resting) return;
  start(bell);
  if (!isPlaying(bell)) start(narrator);
  if (band.loop || !isSpeaking()) start(band);
}
function start(player: HTMLAudioElement): void {
  if (!player.hasAttribute('src') || player.ended) return;
  player.play().then(() => { refused = false; }, ({ name }: Error) => { refused ||= name === 'NotAllowedError'; });
}
for (const player of [bell, narrator]) for (const over of ['ended', 'error']) player.addEventListener(over, takeTurns);

const patience = 2000; // milliseconds that the narrator waits for a bell which has stopped ringing, or never began to
bell.addEventListener('waiting', () => {
  const { currentTime } = bell;
  setTimeout(() => {
    if (!isPlaying(bell) || bell.currentTime !== currentTime) return;
    put(bell);
    takeTurns();
  }, patience);
});

export function pause(): void {
  resting = true;
  for (const player of [bell, narrator, band]) player.pause();
}

/** The page is left: its music dies away while it turns. */
export function fade(): void {
  bell.pause();
  const softer = () => {
    band.volume = Math.max(0, band.volume - 0.03);
    if (band.volume) fading = requestAnimationFrame(softer);
    else band.pause();
  };
  if (!band.paused) softer();
}

/** A finger on a button is heard, also where a page turns at once. */
export function rustle(sound: string): void {
  const player = sound === 'pageTurn' ? paper : button;
  put(player, `Common/${sound}`);
  player.play().catch(() => {}); // missing or refused: the book goes on
}
