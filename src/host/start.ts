/** The book in a browser. This window is the pages' host: it turns them, reads aloud, and lays the menu over them. */
import { loadOverlays } from './over.ts';
import { draw, lay, page, turn } from './pile.ts';
import { address, after, bookmark, ends, goesOn, hear, isBefore, isTitle, openAt, type Place, type Reading, recordings, turnTo, waits } from './road.ts';
import { accompany, fade, keep, narrate, pause, play, rustle, speaking } from './sounds.ts';

declare global {
  var invokeHostAction: (action: string) => void;
}
const element = (id: string) => document.getElementById(id)!;
const menuButton = element('menuButton'), arrow = element('arrow'), readOn = element('readOn'), soon = element('soon');

const noises: Record<string, string> = { MENU: 'menuOpen', CLOSE: 'menuClose', INFO: 'menuOpen', CLOSEINFO: 'menuClose', READON: 'tap', READOFF: 'tap' };
let reading = openAt(location.hash, history.state?.aloud), seen: Place | undefined, turning = false, hasMenu = false;
let touched = isTitle(reading.place); // a page that a browser opens by itself waits for a first tap: before it, nothing may be heard

/** While a page turns, nobody is heard: neither the old one nor a second tap. */
globalThis.invokeHostAction = (action) => {
  if (turning) return;
  const { aloud } = reading, noise = noises[action], told = hear(reading, action, performance.now());
  if (noise) rustle(noise);
  if (told.place !== reading.place) {
    rustle('tap');
    return go(told);
  }
  reading = told;
  if (reading.aloud !== aloud) readAloud();
  arrange();
};

const readAloud = () => {
  const { narration, lull } = recordings(reading.place);
  narrate(reading.aloud ? narration : undefined, lull);
};

/** What lies where, and who rests. */
function arrange(): void {
  const { over, place, done } = reading, rests = Boolean(over) || document.hidden || !touched, next = turnTo(reading, after(place));
  document.body.dataset.over = over ?? '';
  menuButton.hidden = isTitle(place) || !hasMenu;
  arrow.hidden = !waits(reading);
  soon.hidden = !ends(reading);
  readOn.hidden = touched || turning;
  if (turning) return;
  history.replaceState({ aloud: reading.aloud }, '', bookmark(reading)); // so a reload keeps it
  page()?.pelko.rest(rests);
  if (rests) pause();
  else play();
  lay(address(next));
  if (next.aloud) void keep(recordings(next.place).narration);
  if (done || isTitle(place)) void draw();
}

/** Turns until the page is seen that the reading has come to: the browser's Back may change its mind meanwhile. */
async function show(): Promise<void> {
  if (turning) return;
  turning = true;
  arrange();
  fade();
  while (seen !== reading.place) {
    const { place } = reading;
    readAloud();
    lay(address(reading));
    await turn(seen !== undefined && isBefore(place, seen));
    seen = place;
  }
  turning = false;
  if (location.hash !== bookmark(reading)) history.pushState(null, '', bookmark(reading)); // the browser's Back leads to the page before
  page()?.addEventListener('click', arrange); // on the title, too, the first tap lets the music in
  accompany(recordings(reading.place).music);
  arrange();
}

function go(to: Reading): void {
  reading = to;
  void show();
}
const goOn = () => go(turnTo(reading, after(reading.place)));

function look(): void {
  requestAnimationFrame(look);
  if (!turning && goesOn(reading, speaking(), performance.now())) goOn();
}

menuButton.onclick = () => invokeHostAction('MENU');
arrow.onclick = goOn;
readOn.onclick = () => {
  touched = true;
  arrange();
};
document.addEventListener('visibilitychange', arrange);
addEventListener('popstate', () => {
  reading = openAt(location.hash, reading.aloud);
  void show();
});

history.replaceState(history.state, '', bookmark(reading));
void show().then(async () => {
  look();
  await loadOverlays(reading.aloud);
  hasMenu = true;
  arrange();
});
