/** What the pages' pictures are painted with. Depth comes from value and softness, never from detail. */
import { Actor } from '../stage/actor.ts';
import type { Box, Clip, Fill, Part, Shadow, Tint } from '../stage/clip.ts';
import { matrix } from '../stage/matrix.ts';
import { hole, oval, type Point, put, shape } from './kit.ts';

export type Stop = readonly [at: number, color: string, alpha?: number];
export type Sheet = ReturnType<typeof sheet>;

/** A sheet to paint on, back to front. `left` is where it begins, for one that shows more of a scene than its neighbour. */
export function sheet(width = 1024, height = 768, left = 0) {
  const layers: string[] = [];
  let named = 0;
  /** SVG as it is. */
  const add = (svg: string) => void layers.push(svg);
  /** A gradient, clip or filter, by the text that refers to it. */
  const define = (tag: string, settings: string, inside: string) => {
    add(`<${tag} id="n${++named}" ${settings}>${inside}</${tag}>`);
    return `url(#n${named})`;
  };
  const blend = (tag: string, where: string, stops: readonly Stop[]) => define(tag, `gradientUnits="userSpaceOnUse" ${where}`,
    stops.map(([at, color, alpha = 1]) => `<stop offset="${at}" stop-color="${color}" stop-opacity="${alpha}"/>`).join(''));
  const line = (x: number, y: number, toX: number, toY: number, ...stops: Stop[]) =>
    blend('linearGradient', `x1="${x}" y1="${y}" x2="${toX}" y2="${toY}"`, stops);
  const ring = (x: number, y: number, radius: number, ...stops: Stop[]) => blend('radialGradient', `cx="${x}" cy="${y}" r="${radius}"`, stops);
  const draw = (fill: string, outline: string, opacity = 1) => add(`<path fill="${fill}" opacity="${opacity}" d="${outline}"/>`);
  const group = (settings: string, paint: () => void) => {
    add(`<g ${settings}>`);
    paint();
    add('</g>');
  };

  return {
    everywhere: `M${left} 0H${left + width}V${height}H${left}Z`,
    add, define, line, ring, draw, group,
    down: (y: number, toY: number, ...stops: Stop[]) => line(0, y, 0, toY, ...stops),
    /** Light round a point: steep first, without an edge anywhere. */
    glow: (x: number, y: number, radius: number, color: string, alpha: number, within = oval(x - radius, y - radius, 2 * radius, 2 * radius)) =>
      draw(ring(x, y, radius, ...[1, 0.66, 0.3, 0.08, 0].map((part, i): Stop => [i / 4, color, part * alpha])), within),
    /** Paints around a point of its own, smaller or larger. */
    place: (x: number, y: number, size: number, paint: () => void, turn = 0) =>
      group(`transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"`, paint),
    within: (outline: string, paint: () => void) => group(`clip-path="${define('clipPath', '', `<path d="${outline}"/>`)}"`, paint),
    svg: () => `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${left} 0 ${width} ${height}">
${layers.join('\n')}
</svg>`,
  };
}

/** Land below a soft skyline that runs out level at both ends. */
export const land = (...top: Point[]) => {
  const [from, to] = [top[0]!, top.at(-1)!];
  return shape([[from[0] - 1000, from[1], 0], ...top, [to[0] + 1000, to[1], 0], [to[0] + 1000, 800, 0], [from[0] - 1000, 800, 0]]);
};
/** A four-sided piece: left, top, right, bottom, and the radius of its corners. */
export const block = (x: number, y: number, u: number, v: number, r = 0) => shape([[x, y, r], [u, y, r], [u, v, r], [x, v, r]]);

/** A clip of the cast in a picture, placed like any part: on its first frame, or held on another one. */
export function figure({ add, define, line, ring, group }: Sheet, part: Clip, place: Omit<Part, 'part'> = {}): void {
  const color = (fill: Fill) => {
    if (typeof fill === 'string') return fill;
    return 'line' in fill ? line(...fill.line, ...fill.stops) : ring(...fill.ring, ...fill.stops);
  };
  const roomy = 'x="-0.5" y="-0.5" width="2" height="2" color-interpolation-filters="sRGB"';
  const filter = (inside: string) => `filter="${define('filter', roomy, inside)}"`;
  const shade = ([color, dx, dy, blur]: Shadow) => filter(`<feDropShadow dx="${dx}" dy="${dy}" stdDeviation="${blur / 2}" flood-color="${color}"/>`);
  const mix = ([color, amount]: Tint) => {
    const [r, g, b] = [1, 3, 5].map((i) => (parseInt(color.slice(i, i + 2), 16) / 255) * amount), own = 1 - amount;
    return filter(`<feColorMatrix values="${own} 0 0 0 ${r}  0 ${own} 0 0 ${g}  0 0 ${own} 0 ${b}  0 0 0 1 0"/>`);
  };
  const perform = (actor: Actor) => {
    for (const row of actor.rows) {
      if ('actor' in row) {
        const { shadow, tint } = row.row;
        group(`opacity="${row.alpha}" ${shadow ? shade(shadow) : ''}`, () =>
          group(`transform="matrix(${matrix(row)})" ${tint ? mix(tint) : ''}`, () => perform(row.actor)));
      } else if (!('picture' in row)) {
        const [fill, outline, width] = row;
        const paint = width ? `fill="none" stroke="${color(fill)}" stroke-width="${width}" stroke-linecap="round"` : `fill="${color(fill)}"`;
        add(`<path ${paint} stroke-linejoin="round" d="${outline}"/>`);
      }
    }
  };
  const whole = new Actor({ frames: 1, labels: {}, scripts: {}, rows: () => [{ ...place, part }] });
  whole.tick();
  perform(whole);
}

/**
 * Letters and signs to be stuck on: thick, white round the edge, over a soft shadow. Each piece is SVG, with its colour and its shade.
 * Light comes from the upper right: what a letter leaves uncovered when it is moved there lies in the shade.
 */
export function sticker({ add, define, group }: Sheet, rim: number, ...pieces: [letters: string, color: string, shade: string][]): void {
  const all = pieces.map(([letters]) => letters).join(''), edge = 'fill="none" stroke-linejoin="round"';
  group(`${edge} stroke="#131A42" stroke-width="${rim * 1.25}" opacity="0.45" transform="translate(0 ${rim * 0.3})"`, () => add(all));
  group(`${edge} stroke="#FFFFFF" stroke-width="${rim}"`, () => add(all));
  for (const [letters, color, shade] of pieces) {
    group(`fill="${shade}"`, () => add(letters));
    group(`clip-path="${define('clipPath', '', letters)}"`, () =>
      group(`fill="${color}" transform="translate(${rim * 0.14} ${rim * -0.17})"`, () => add(letters)));
  }
}

// By day

/** Deep enough above for white letters, pale at the horizon; the sun stands low at the right. */
export function daySky({ draw, down, glow, everywhere }: Sheet): void {
  const deep: Stop[] = [[0, '#2E7CB6'], [0.15, '#3382BB'], [0.28, '#3E8DC4']];
  const pale: Stop[] = [[0.42, '#5DA7D3'], [0.58, '#86C3E0'], [0.8, '#B6DEEA'], [1, '#DCF0EE']];
  draw(down(0, 470, ...deep, ...pale), everywhere);
  glow(860, 410, 340, '#FFF4CF', 0.9, everywhere);
}

/** Two rows of hills, one value apart, bluish with distance. */
export function farHills({ draw, down }: Sheet): void {
  draw(down(330, 480, [0, '#BFDDE0'], [1, '#D3E8DC']), land([100, 372], [280, 348], [470, 384], [700, 340], [900, 366]));
  const near = land([60, 420], [150, 392], [250, 414], [360, 398], [470, 424], [600, 404], [720, 418], [840, 390], [960, 414]);
  draw(down(370, 480, [0, '#A9D0C6'], [1, '#C6E2CD']), near);
}

export function lawn({ draw, down }: Sheet): void {
  draw(down(440, 540, [0, '#B5D9A6'], [1, '#CBE3B0']), land([140, 474], [400, 466], [700, 470], [900, 462]));
}

/** The bright ground on which everybody stands: the hero is green, so it is not. */
export function sand({ draw, down, glow }: Sheet): void {
  const ground = land([120, 524], [380, 508], [660, 514], [900, 504]);
  draw(down(500, 768, [0, '#EFE3C8'], [0.5, '#E7D7B8'], [1, '#D9C5A2']), ground);
  glow(800, 560, 520, '#FFF7E0', 0.75, ground);
}

const shadow = '#465A32';
const leaves = {
  near: ['#86BD87', '#74AE7E', '#9DCB94', '#A88E73'],
  farther: ['#A6D0A4', '#95C39B', '#B9DCB0', '#B8A48B'],
  far: ['#B0D6AF', '#A1CBA6', '#C1E1B9', '#BFAC94'],
} as const;

/** A tree by the foot of its trunk, 250 wide and 290 high at size 1. */
export function tree({ place, draw }: Sheet, x: number, y: number, size: number, distance: keyof typeof leaves): void {
  const [leaf, dark, light, bark] = leaves[distance];
  place(x, y, size, () => {
    draw(shadow, oval(-150, -13, 230, 27), 0.15);
    draw(bark, shape([[-22, 4, 8], [-10, -34], [-9, -160, 0], [13, -160, 0], [14, -34], [26, 4, 8], [2, 1]]));
    const below: Point[] = [[16, -110, 0], [-10, -90], [-72, -92], [-112, -116], [-124, -152]]; // the edge that the crown shares with its shade
    const above: Point[] = [[-114, -204], [-80, -248], [-32, -282], [24, -288], [76, -262], [114, -214], [126, -156], [96, -108], [38, -94]];
    draw(leaf, shape([...above, ...below]));
    draw(dark, shape([[-121, -180], [-112, -206, 2], [-100, -160], [-62, -130], [-14, -126], ...below]));
    draw(light, shape([[-6, -288.5, 3], [24, -288], [76, -262], [114, -214], [126, -160, 3], [104, -198], [66, -234], [38, -268]]));
  });
}

/** A bush by its left foot, 148 wide and 96 high at size 1. */
export function bush({ place, draw }: Sheet, x: number, y: number, size: number): void {
  place(x, y, size, () => {
    draw(shadow, oval(-50, -14, 216, 26), 0.15);
    draw('#8FC48D', shape([[0, 0, 12], [-2, -60], [46, -96], [80, -68], [90, -62, 0], [118, -66], [148, -38], [142, -2, 12]]));
    draw('#7DB384', shape([[0, 0, 12], [-2, -40, 3], [46, -26], [100, -10], [144, -20, 4], [142, -2, 12]]));
  });
}

/** A game painted on the ground, faint, in the ground's own perspective. `near` is how far off it begins: about 1; at 0.7 it is larger and lower. */
export function hopscotch({ draw }: Sheet, left: number, near: number): void {
  const floor = (u: number, depth: number): Point => [512 + (u * 540) / depth, 428 + 200 / depth, 0];
  const frame = (u: number, d: number, w: number, h: number) => shape([floor(u, d), floor(u + w, d), floor(u + w, d + h), floor(u, d + h)]);
  draw('#FFFFFF', ([[0, 0], [0, 1], [-0.5, 2], [0.5, 2], [0, 3], [-0.5, 4], [0.5, 4], [0, 5]] as const).map(([i, j]) => {
    const u = left + i * 0.159, d = near + j * 0.146;
    return frame(u, d, 0.17, 0.16) + hole(frame(u + 0.011, d + 0.014, 0.148, 0.132));
  }).join(''), 0.5);
}

// By night

/** A star with four points and a breath of light round it. */
export function sparkle({ draw, glow }: Sheet, x: number, y: number, r: number): void {
  const q = r * 0.24, u = r * 0.8;
  glow(x, y, r * 2.4, '#DCE6FF', 0.5);
  draw('#FFFDF0', put(shape([[0, -r, 0], [q, -q, 0], [u, 0, 0], [q, q, 0], [0, r, 0], [-q, q, 0], [-u, 0, 0], [-q, -q, 0]]), x, y));
}

/** The hero's star: five soft tips. */
export const star = (x: number, y: number, radius: number) => shape(Array.from({ length: 10 }, (_, i): Point => {
  const angle = (i * Math.PI) / 5, r = i % 2 ? radius * 0.64 : radius;
  return [x + r * Math.sin(angle), y - r * Math.cos(angle), i % 2 ? 0 : radius * 0.23];
}));

/** Small stars, most of them dim: the same ones each time. `hidden` keeps places free of them. */
export function stars({ draw }: Sheet, [x, y, width, height]: Box, count: number, hidden: (x: number, y: number) => boolean = () => false): void {
  let seed = 11;
  const random = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
  for (const [share, size, color, alpha] of [[0.72, 1, '#C9D5FF', 0.55], [0.22, 1.6, '#E4EBFF', 0.85], [0.06, 2.4, '#FFFDF0', 1]] as const)
    draw(color, Array.from({ length: count * share }, () => {
      const u = x + random() * width, v = y + random() ** 1.25 * height, r = size * (0.8 + random() * 0.5);
      return hidden(u, v) ? '' : oval(u - r, v - r, 2 * r, 2 * r);
    }).join(''), alpha);
}
