/** Plain text in an open font, as outlines. Runs while the book is built, never on a page. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype from 'opentype.js';
import { fonts } from '../manuscript.json';

export type Style = keyof typeof fonts;
const { resolve } = createRequire(import.meta.url);
const faces = new Map<string, opentype.Font>();

function face(style: Style): opentype.Font {
  const { package: from, file } = fonts[style], path = `${from}/files/${file}`;
  if (!faces.has(path)) faces.set(path, opentype.parse(new Uint8Array(readFileSync(resolve(path))).buffer));
  return faces.get(path)!;
}

/** The library's own writer puts NaN where a fraction is very small. */
const write = (commands: opentype.PathCommand[]) => commands.map((to) => {
  const n = (...values: number[]) => to.type + values.map((value) => Math.round(value * 100) / 100).join(' ');
  if (to.type === 'Z') return 'Z';
  if (to.type === 'C') return n(to.x1, to.y1, to.x2, to.y2, to.x, to.y);
  return to.type === 'Q' ? n(to.x1, to.y1, to.x, to.y) : n(to.x, to.y);
}).join('');

/** How a word is set: its size, and how much farther apart its letters stand than the font has them. */
interface Setting { size: number; spacing?: number }

/** The letters of a line one by one, each with the edges of what is drawn of it; x is where the line's first letter begins to be seen. */
function set(style: Style, text: string, x: number, y: number, { size, spacing = 0 }: Setting) {
  const font = face(style), scale = size / font.unitsPerEm;
  let pen = 0, before: opentype.Glyph | undefined;
  const letters = [...text].map((letter) => {
    const glyph = font.charToGlyph(letter), { x1, x2 } = glyph.getBoundingBox();
    if (before) pen += font.getKerningValue(before, glyph) * scale + spacing;
    const placed = { glyph, pen, left: pen + x1 * scale, right: pen + x2 * scale };
    before = glyph;
    pen += (glyph.advanceWidth ?? 0) * scale;
    return placed;
  });
  const start = x - letters[0]!.left;
  return letters.map(({ glyph, pen, left, right }) => ({ outline: write(glyph.getPath(start + pen, y, size).commands), left: start + left, right: start + right }));
}

const seen = (letters: ReturnType<typeof set>) => letters.filter(({ outline }) => outline);

/** A word from its left edge on. */
export const word = (style: Style, text: string, x: number, y: number, setting: Setting): string =>
  set(style, text, x, y, setting).map(({ outline }) => outline).join('');

/** A word about its middle. */
export function centred(style: Style, text: string, x: number, y: number, setting: Setting): string {
  const letters = seen(set(style, text, 0, y, setting));
  return word(style, text, x - letters.at(-1)!.right / 2, y, setting);
}
