/** What lies over the story: the menu, and what parents are told. A tap beside their paper closes them, and so does Escape. */
import { inside, open } from './frame.ts';

const element = (id: string) => document.getElementById(id)!;
const menu = element('menu') as HTMLIFrameElement, panel = element('panel') as HTMLIFrameElement, leaflet = element('leaflet');

const close = () => {
  const { over } = document.body.dataset;
  if (over) invokeHostAction(over === 'panel' ? 'CLOSEINFO' : 'CLOSE');
};
const hearKey = ({ key }: KeyboardEvent) => { if (key === 'Escape') close(); };

/** They stay, so that the menu's switch shows the true choice. */
export async function loadOverlays(aloud: boolean): Promise<void> {
  addEventListener('keydown', hearKey);
  await Promise.all([load(menu, 'ModuleHudMenu', aloud), load(panel, 'ModuleHudInfo', aloud)]);
}

async function load(frame: HTMLIFrameElement, module: string, aloud: boolean): Promise<void> {
  await open(frame, `Content/ModuleHud/${module}.html`);
  const there = inside(frame)!;
  if (!aloud) there.pelko.PG_ReadOff();
  there.pelko.rest(false);
  there.addEventListener('keydown', hearKey);
  const isBeside = (event: PointerEvent) => !there.stage.find(event).length && !isPainted(there.stage.canvas, event.clientX, event.clientY); // a wary browser lies about what is painted
  let beside = false;
  there.addEventListener('pointerdown', (event) => {
    const fades = document.body.dataset.over !== frame.id || getComputedStyle(frame).opacity !== '1'; // the style tells only from the next picture on
    if (fades) event.stopPropagation(); // the second tap of a double one was meant for what lay there before
    beside = !fades && isBeside(event);
  }, true);
  there.addEventListener('pointerup', (event) => { if (beside && isBeside(event)) close(); });
  there.addEventListener('touchend', (event) => event.preventDefault()); // no click follows: it would find what lies beneath
}

function isPainted(canvas: HTMLCanvasElement, x: number, y: number): boolean {
  const { left, top, width } = canvas.getBoundingClientRect(), dots = canvas.width / width;
  return canvas.getContext('2d')!.getImageData((x - left) * dots, (y - top) * dots, 1, 1).data[3]! > 127; // less is a shadow
}

leaflet.firstElementChild!.append(...built.parents.map((words, i) => Object.assign(document.createElement(i ? 'p' : 'h1'), { textContent: words })));
leaflet.onclick = ({ target }) => { if (target === leaflet || target === element('close')) invokeHostAction('CLOSEINFO'); };
