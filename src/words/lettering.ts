/** Plain text in an open font, as outlines. Runs while the book is built, never on a page. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype from 'opentype.js';
import { fonts, pages, pictures } from '../manuscript.json';

type Style = keyof typeof fonts;
interface Font { package: string; file: string; size?: number; capitals?: boolean; tall?: number }
interface Text { where: string; also?: readonly string[]; font: string; size?: number; tallInitials?: number; lines: readonly string[] }

const { resolve } = createRequire(import.meta.url);
const faces = new Map<string, opentype.Font>();

function face(style: Style): opentype.Font {
  const { package: from, file } = fonts[style], path = `${from}/files/${file}`;
  if (!faces.has(path)) faces.set(path, opentype.parse(new Uint8Array(readFileSync(resolve(path))).buffer));
  return faces.get(path)!;
}

/** The library's own writer puts NaN where a fraction is very small. A letter is rounded before it is placed: so it is the same everywhere. */
function write(commands: readonly opentype.PathCommand[], dx: number, dy: number): string {
  const round = (value: number) => Math.round(value * 100);
  const n = (x: number, y: number) => `${(round(x) + round(dx)) / 100} ${(round(y) + round(dy)) / 100}`;
  let pen = '';
  return commands.map((to) => {
    if (to.type === 'Z') return 'Z';
    const from = pen;
    pen = n(to.x, to.y);
    if (to.type === 'C') return `C${n(to.x1, to.y1)} ${n(to.x2, to.y2)} ${pen}`;
    if (to.type === 'Q') return `Q${n(to.x1, to.y1)} ${pen}`;
    return to.type === 'L' && pen === from ? '' : to.type + pen; // some lines lead nowhere
  }).join('');
}

/** How a line is set: its size, how much farther apart its letters stand than the font has them, and how many words begin with a taller letter. */
interface Setting { size: number; spacing?: number; tallInitials?: number }
/** A letter as it stands: its outline, and from where to where it is seen. */
interface Letter { outline: string; left: number; right: number }

/** The letters of a line; the first one begins to be seen at x. */
export function letters(style: Style, text: string, x: number, y: number, { size, spacing = 0, tallInitials = 0 }: Setting): Letter[] {
  const font = face(style), { capitals, tall = 1 }: Font = fonts[style];
  let pen = 0, words = 0, before: opentype.Glyph | undefined;
  const row = [...(capitals ? text.toUpperCase() : text)].map((letter, i, line) => {
    const initial = i === 0 || line[i - 1] === ' ', height = size * (initial && words++ < tallInitials ? tall : 1), scale = height / font.unitsPerEm;
    const glyph = font.charToGlyph(letter), { x1, x2 } = glyph.getBoundingBox();
    if (before) pen += font.getKerningValue(before, glyph) * scale + spacing;
    before = glyph;
    const start = pen;
    pen += (glyph.advanceWidth ?? 0) * scale;
    return { glyph, height, start, left: start + x1 * scale, right: start + x2 * scale };
  });
  const move = x - row[0]!.left;
  return row.map(({ glyph, height, start, left, right }) =>
    ({ outline: write(glyph.getPath(0, 0, height).commands, move + start, y), left: move + left, right: move + right }));
}

/** A word from its left edge on. */
export const word = (style: Style, text: string, x: number, y: number, setting: Setting): string =>
  letters(style, text, x, y, setting).map(({ outline }) => outline).join('');

/** A word about its middle. */
export const centred = (style: Style, text: string, x: number, y: number, setting: Setting): string =>
  word(style, text, x - letters(style, text, 0, y, setting).at(-1)!.right / 2, y, setting);

/** Where a line begins and ends, and what its letters stand on. A line without an end is spaced like the others. */
type Line = readonly [from: number, to: number, baseline: number] | readonly [from: number, baseline: number];

/**
 * A text of the book. A line's place reaches from the middle of its first letter to the middle of its last, or from edge to
 * edge; its letters are spaced so that they fill it. But all lines of a text begin at one left edge, where they do on average.
 */
export function sentence(module: string, where: string, lines: readonly Line[], by: 'middles' | 'edges' = 'middles'): string {
  const { style, texts, ...setting } = find(module, where);
  const inset = ({ left, right }: Letter) => (by === 'edges' ? 0 : (right - left) / 2);
  const plain = texts.map((text) => {
    const row = letters(style, text, 0, 0, setting), last = row.at(-1)!;
    return { from: inset(row[0]!), to: last.right - inset(last), gaps: row.length - 1 };
  });
  const left = lines.reduce((sum, [from], i) => sum + from - plain[i]!.from, 0) / lines.length;
  const spacings = lines.map(([, to, baseline], i) => (baseline === undefined ? undefined : (to - left - plain[i]!.to) / plain[i]!.gaps));
  const usual = spacings.find((spacing) => spacing !== undefined);
  return lines.map((line, i) => word(style, texts[i]!, left, line.at(-1)!, { ...setting, spacing: spacings[i] ?? usual })).join('');
}

/** What somebody says in a bubble: every line about the same middle. */
export function speech(module: string, where: string, x: number, baselines: readonly number[]): string {
  const { style, texts, ...setting } = find(module, where);
  return baselines.map((y, i) => centred(style, texts[i]!, x, y, setting)).join('');
}

/** The words that belong into a picture. */
export const inscription = (folder: string, file: string): string =>
  pictures.find((picture) => picture.file === `${folder}/images/${file}`)!.words;

function find(module: string, where: string) {
  const place = `${module}/${where}`;
  for (const page of pages) for (const text of (page.lettering ?? []) as readonly Text[]) {
    if (`${page.module}/${text.where}` !== place && !text.also?.includes(place)) continue;
    const style = text.font as Style, font: Font = fonts[style];
    return { style, texts: text.lines, size: text.size ?? font.size!, tallInitials: text.tallInitials };
  }
  throw new Error(`The manuscript has no words for ${place}`);
}
