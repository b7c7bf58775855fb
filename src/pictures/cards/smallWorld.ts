/** A small round world below a great sky: each chapter begins on one, and the book ends on the first. */
import { oval } from '../../cast/kit.ts';
import { sparkle, stars } from '../nightSky.ts';
import { type Sheet, sheet } from '../sheet.ts';

/** One set with a mood for each: the sky from top to bottom, and the light round the world. */
export const moods = {
  1: { sky: ['#18225A', '#28509C', '#4E9ACB', '#8CCBE4'], light: '#E6FAFF' }, // a clear morning
  2: { sky: ['#0B4A78', '#147FA6', '#4DBBC4', '#B9EADF'], light: '#FFFBE0' }, // a hot noon
  3: { sky: ['#BC4B3C', '#EA8249', '#FBB964', '#FFE9B4'], light: '#FFF6D8' }, // the warmest hour
  4: { sky: ['#2C174C', '#6A2A66', '#BE4A63', '#F29A74'], light: '#FFE3C0' }, // a storm is coming
  end: { sky: ['#141B45', '#2F3F80', '#7C78AE', '#D79BA8'], light: '#F6D3D0' }, // the first stars
} as const;
type Mood = keyof typeof moods;

export const world = { x: 512, y: 1010, radius: 470 };

/** The same from side to side, so that it goes on beside the stage however wide the window is. There it is stretched: its stars are painted narrow. */
function sky(on: Sheet, mood: Mood, narrow = 1): void {
  const [top, upper, lower, foot] = moods[mood].sky;
  on.draw(on.down(0, 768, [0, top], [0.4, upper], [0.75, lower], [1, foot]), on.everywhere);
  on.group(`transform="scale(${narrow} 1)"`, () => stars(on, [0, 0, 1024 / narrow, 430], 190 / narrow));
}

type Painting = (on: Sheet) => void;

/** An upright window goes on below in the sky's last colour: mist of that colour hides where the world ends. */
export const mist = (mood: Mood): Painting => ({ draw, down, everywhere }) => {
  const foot = moods[mood].sky[3];
  draw(down(700, 766, [0, foot, 0], [0.3, foot, 0.08], [0.55, foot, 0.3], [0.8, foot, 0.72], [1, foot]), everywhere);
};

/** What lies `over` it must be the same from side to side, too. */
export function bareSky(mood: Mood, over = mist(mood)): string {
  const on = sheet();
  sky(on, mood, 0.6);
  over(on);
  return on.svg();
}

/** `horizon` is painted behind the world's edge, `ground` within it, `near` in front of it. */
export interface Land { horizon?: Painting; ground: Painting; near: Painting }

export function smallWorld(mood: Mood, { horizon, ground, near }: Land): Sheet {
  const on = sheet(), { x, y, radius } = world, { light } = moods[mood];
  sky(on, mood);
  for (const [u, v, r] of [[930, 96, 15], [884, 356, 9], [968, 420, 10], [52, 470, 10], [300, 70, 9], [724, 52, 8]] as const) sparkle(on, u, v, r);
  on.draw(on.ring(x, y, radius + 100, [0.82, light, 0.75], [0.87, light, 0.4], [0.93, light, 0.12], [1, light, 0]), on.everywhere);
  horizon?.(on);
  on.within(oval(x - radius, y - radius, 2 * radius, 2 * radius), () => ground(on));
  near(on);
  return on;
}

/** Paints something that stands on the world, so many degrees to the right of its top. */
export function stand(on: Sheet, angle: number, paint: () => void): void {
  const turn = (angle * Math.PI) / 180;
  on.place(world.x + world.radius * Math.sin(turn), world.y - world.radius * Math.cos(turn), 1, paint, angle);
}

type Tones = readonly [shade: string, light: string];
/** Rolling ground: what lies behind, and a hill to the left and to the right before it. */
export function hills({ draw, line, down, everywhere }: Sheet, behind: Tones, left: Tones, right: Tones): void {
  draw(line(200, 900, 760, 560, [0, behind[0]], [1, behind[1]]), everywhere);
  draw(down(690, 800, [0, left[1]], [1, left[0]]), oval(-20, 668, 640, 400));
  draw(down(700, 800, [0, right[1]], [1, right[0]]), oval(470, 704, 620, 400));
}
