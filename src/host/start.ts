/** The book in a browser. This window is the pages' host: it turns them, reads aloud, and lays the menu over them. */
import { findPlace, keepPlace } from './bookmark.ts';
import { arrow, menuButton, readOn } from './buttons.ts';
import { keep } from './kept.ts';
import { loadOverlays } from './over.ts';
import { draw, isReady, lay, page, turn } from './pile.ts';
import { address, after, beginAt, goesOn, hear, isBefore, isTitle, mayGoOn, type Reading, recordings } from './road.ts';
import { accompany, admit, fade, figureSpeaks, hush, isCutOff, isMute, isSounding, isSpeaking, narrate, pause, play, resumes, rustle } from './sounds.ts';

declare global {
  var invokeHostAction: (action: string) => void;
}

let reading = findPlace(); // the page that is seen
let ahead: Reading | undefined = reading; // the one that the book turns to as soon as it is there
let turning = false, hasMenu: boolean | undefined; // before there is a page, nobody needs one
let unread = 0, quiet = 0, before = 0; // milliseconds: for how long nobody has read aloud, and nothing at all was heard; when that was last looked at
let waits = !isTitle(reading.place); // for a tap: before the first one nothing may be heard, and who was interrupted reads on with one

const noises: Record<string, string> = { MENU: 'menuOpen', CLOSE: 'menuClose', INFO: 'menuOpen', CLOSEINFO: 'menuClose', READON: 'tap', READOFF: 'tap' };

/** While a page turns, only the menu is heard: neither the old page nor a second tap. */
globalThis.invokeHostAction = (action) => {
  const noise = noises[action];
  if (turning && !noise) return;
  const { aloud, place } = reading, told = hear(reading, action, performance.now());
  if (noise) rustle(noise);
  if (told.place !== place) {
    rustle('tap');
    return go(told);
  }
  if (told.game !== reading.game) unread = 0; // the next question
  reading = told;
  if (reading.aloud !== aloud) {
    if (ahead) ahead = { ...ahead, aloud: reading.aloud };
    readAloud();
  }
  if (!ahead) keepPlace(reading);
  arrange();
};

const readAloud = () => {
  const { narration, lull } = recordings(reading.place);
  narrate(reading.aloud ? narration : undefined, lull);
};

/** The page that is seen stays until the other one is there: so nobody ever waits before an empty frame. */
function go(to: Reading): void {
  ahead = to;
  reading = { ...reading, over: undefined };
  arrange();
}
const goOn = () => go(beginAt(reading, after(reading.place)));

/** After whatever has happened: what lies where, who rests, and what comes next. */
function arrange(): void {
  document.body.dataset.over = reading.over ?? '';
  menuButton.hidden = isTitle(reading.place) || !hasMenu;
  showArrow();
  arrow.setAttribute('aria-busy', String(ahead !== undefined)); // it breathes while the next page is still on its way
  readOn.hidden = !waits || turning;
  if (turning) return;
  letRest(isAtRest());
  prepare(ahead ?? beginAt(reading, after(reading.place)));
}

const isAtRest = () => Boolean(reading.over) || document.hidden || waits;
/** In a browser that lets no voice in, the child reads by himself. */
const heard = () => ({ ...reading, aloud: reading.aloud && !isMute() });
const soon = 1500; // milliseconds
/** Where the page is about to turn by itself, it does not come any more: it would be gone before a hand is there. */
const showArrow = () => {
  const turns = goesOn({ ...heard(), over: undefined }, Infinity, Infinity) && (quiet > 0 || performance.now() - reading.done! < soon);
  arrow.hidden = turning || (arrow.hidden && !ahead && turns) || !mayGoOn(reading, unread);
};

function letRest(rests: boolean): void {
  page()?.pelko.rest(rests);
  if (rests) pause();
  else play();
}

/** Its files come while the page before is read; its first picture is drawn when nothing there can stutter any more. */
function prepare(next: Reading): void {
  lay(address(next));
  if (next.aloud) void keep(recordings(next.place).narration);
  if (ahead || reading.done || isTitle(reading.place)) draw();
}

async function turnPage(to: Reading): Promise<void> {
  const back = isBefore(to.place, reading.place);
  turning = true;
  ahead = undefined;
  reading = to;
  keepPlace(reading, true);
  readAloud();
  fade();
  arrange();
  await turn(back);
  turning = false;
  for (const lifted of ['touchend', 'click']) page()?.addEventListener(lifted, feel); // under these, Safari lets sound in
  const { music, rings } = recordings(reading.place);
  accompany(music, rings);
  unread = quiet = 0;
  arrange();
  if (hasMenu === undefined) await bringMenu();
}

async function bringMenu(): Promise<void> {
  hasMenu = false;
  await loadOverlays(reading.aloud);
  hasMenu = true;
  arrange();
}

function look(now: number): void {
  requestAnimationFrame(look);
  const passed = Math.min(now - before, 100); // while nobody looked, nobody waited
  before = now;
  if (turning || reading.over || document.hidden) return; // nobody reads on
  const players = page()?.pelko.sounding().map(({ element }) => element) ?? [];
  if (waits ? resumes(players) : isCutOff(players)) {
    waits = !waits;
    arrange();
  }
  if (figureSpeaks(players)) hush(); // one voice at a time: on this page the narrator has had his say
  unread = isSpeaking() || waits ? 0 : unread + passed;
  quiet = isSounding(players) || waits ? 0 : quiet + passed;
  showArrow();
  if (!ahead && goesOn(heard(), quiet, now)) goOn();
  if (ahead && isReady(address(ahead))) void turnPage(ahead);
}

/** On the title, too, the first tap lets the music in. */
function feel(): void {
  admit();
  if (!turning && !isAtRest()) play();
}

addEventListener('click', admit, true); // before the button itself
menuButton.onclick = () => invokeHostAction('MENU');
arrow.onclick = () => {
  rustle('tap'); // the next page may not be there yet
  goOn();
};
readOn.onclick = () => {
  waits = false;
  arrange();
};
document.addEventListener('visibilitychange', () => {
  if (document.hidden) letRest(true); // also while a page turns
  arrange();
});
addEventListener('popstate', () => go(findPlace(reading.aloud)));
addEventListener('pageshow', ({ persisted }) => { if (persisted) location.reload(); }); // Safari keeps a book that is left for another site, but winds back its voices

arrange();
requestAnimationFrame(look);
