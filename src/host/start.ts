/** The book in a browser. This window is the pages' host: it turns them, reads aloud, and lays the menu over them. */
import { inside, lay, page, turn } from './pile.ts';
import { recordings } from './recordings.ts';
import { address, after, bookmark, goesOn, hear, isTitle, openAt, turnTo, waits } from './road.ts';
import { accompany, fade, narrate, pause, play, rustle, secondsOf, speaking } from './sounds.ts';

declare global {
  var invokeHostAction: (action: string) => void;
}
const element = (id: string) => document.getElementById(id)!;
const menu = element('menu') as HTMLIFrameElement, panel = element('panel') as HTMLIFrameElement;
const menuButton = element('menuButton'), arrow = element('arrow');

const noises: Record<string, string> = { MENU: 'menuOpen', CLOSE: 'menuClose', INFO: 'menuOpen', CLOSEINFO: 'menuClose', READON: 'tap', READOFF: 'tap' };
let reading = openAt(location.hash), turning = false;

/** While a page turns, nobody is heard: neither the old one nor a second tap. */
globalThis.invokeHostAction = (action) => {
  if (turning) return;
  const { place, aloud } = reading, noise = noises[action];
  if (noise) rustle(noise);
  reading = hear(reading, action, performance.now());
  if (reading.place !== place) {
    rustle('tap');
    void show();
  }
  if (reading.aloud !== aloud) readAloud();
  arrange();
};

const readAloud = () => {
  const { narration, lull } = recordings(reading.place);
  narrate(reading.aloud ? narration : undefined, lull);
};

/** What lies where, and who rests. */
function arrange(): void {
  const { over } = reading, rests = Boolean(over) || document.hidden;
  document.body.dataset.over = over ?? '';
  if (turning) return;
  menuButton.hidden = isTitle(reading.place) || !inside(menu)?.pelko;
  arrow.hidden = !waits(reading);
  history.replaceState(null, '', bookmark(reading));
  page()?.pelko?.rest(rests);
  if (rests) pause();
  else play();
}

/** Opens the page that the reading has come to. Where it is missing, the book goes on with the next one. */
async function show(): Promise<void> {
  turning = true;
  fade();
  const { narration, music } = recordings(reading.place), there = await lay(address(reading, await secondsOf(narration)));
  if (!there && !isTitle(reading.place)) return go();
  await turn();
  turning = false;
  page()?.addEventListener('click', arrange); // the first tap lets sound in where a browser kept it out
  readAloud();
  accompany(music);
  arrange();
}

function go(): Promise<void> {
  reading = turnTo(reading, after(reading.place));
  arrange();
  return show();
}

function look(): void {
  requestAnimationFrame(look);
  if (!turning && goesOn(reading, speaking(), performance.now())) void go();
}

menuButton.onclick = () => invokeHostAction(reading.over ? 'CLOSE' : 'MENU');
arrow.onclick = () => void go();
document.addEventListener('visibilitychange', arrange);

void show().then(() => {
  look();
  menu.onload = arrange;
  menu.src = 'Content/ModuleHud/ModuleHudMenu.html'; // it stays, so that its switch shows the true choice
  panel.src = 'Content/ModuleHud/ModuleHudInfo.html';
});
