/** The title cards of the chapters: a small round world below a great sky, and what the chapter is about on top of it. */
import { centred } from '../words/lettering.ts';
import { oval } from './kit.ts';
import { sparkle, stars } from './nightSky.ts';
import { type Sheet, sheet } from './sheet.ts';
import { star } from './star.ts';
import { sticker } from './sticker.ts';

type Painting = (on: Sheet) => void;
const world = { x: 512, y: 1010, radius: 470 };

/** The same from side to side, so that it goes on beside the card however wide the window is. */
function sky(on: Sheet): void {
  on.draw(on.down(0, 768, [0, '#18225A'], [0.4, '#28509C'], [0.75, '#4E9ACB'], [1, '#8CCBE4']), on.everywhere);
  stars(on, [0, 0, 1024, 430], 190);
}
export function behindCard(): string {
  const on = sheet();
  sky(on);
  return on.svg();
}

/** Paints something that stands on the world, so many degrees to the right of its top. */
export function stand(on: Sheet, angle: number, paint: () => void): void {
  const turn = (angle * Math.PI) / 180;
  on.place(world.x + world.radius * Math.sin(turn), world.y - world.radius * Math.cos(turn), 1, paint, angle);
}

/** `horizon` is painted behind the world's edge, `near` in front of it. */
export function chapterCard(words: string, [color, shade]: readonly [string, string], horizon: Painting, near: Painting): string {
  const on = sheet(), { x, y, radius } = world;
  const [number, ...title] = words.split(' ');
  const { draw, ring, line, down } = on, globe = oval(x - radius, y - radius, 2 * radius, 2 * radius);
  sky(on);
  for (const [u, v, r] of [[930, 96, 15], [856, 306, 9], [968, 420, 10], [52, 470, 10], [300, 70, 9], [724, 52, 8]] as const) sparkle(on, u, v, r);
  draw(ring(x, y, radius + 100, [0.82, '#E6FAFF', 0.75], [0.87, '#E6FAFF', 0.4], [0.93, '#E6FAFF', 0.12], [1, '#E6FAFF', 0]), on.everywhere);
  horizon(on);
  draw(line(200, 900, 760, 560, [0, '#94CB93'], [1, '#C6E4A8']), globe);
  on.within(globe, () => {
    draw(down(690, 800, [0, '#9BD08F'], [1, '#86C28A']), oval(-20, 668, 640, 400));
    draw(down(700, 800, [0, '#B4DB98'], [1, '#98CD8E']), oval(470, 704, 620, 400));
  });
  near(on);
  sticker(on, 26, [`<path d="${centred('title', title.join(' '), 512, 250, { size: 128, spacing: 4 })}"/>`, color, shade]);
  sticker(on, 20, [`<path d="${star(512, 92, 66)}"/>`, '#FEDE00', '#F2B90F']);
  draw('#6B3F00', centred('title', number!, 511, 119, { size: 76 }));
  return on.svg();
}
