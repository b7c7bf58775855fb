/** Letters and signs that look stuck on: thick, white round the edge, over a soft shadow. */
import type { Sheet } from './sheet.ts';

/** Paths without their holes: no night in the o's. */
const solid = (paths: string) => paths.replace(/(<path[^>]* d=")([^"]+)"\/>/g, (_, start: string, outline: string) =>
  outline.split(/(?=M)/).map((contour) => `${start}${contour}"/>`).join(''));

/**
 * Each piece is SVG, with its colour and its shade. Light comes from the upper right: what a letter leaves uncovered
 * when it is moved there lies in the shade.
 */
export function sticker({ add, define, group }: Sheet, rim: number, ...pieces: [letters: string, color: string, shade: string][]): void {
  const all = pieces.map(([letters]) => letters).join(''), edge = 'fill="none" stroke-linejoin="round"';
  group(`${edge} stroke="#131A42" stroke-width="${rim * 1.25}" opacity="0.45" transform="translate(0 ${rim * 0.3})"`, () => add(all));
  group(`fill="#FFFFFF" stroke-linejoin="round" stroke="#FFFFFF" stroke-width="${rim}"`, () => add(solid(all)));
  for (const [letters, color, shade] of pieces) {
    group(`fill="${shade}"`, () => add(letters));
    group(`clip-path="${define('clipPath', '', letters)}"`, () =>
      group(`fill="${color}" transform="translate(${rim * 0.14} ${rim * -0.17})"`, () => add(letters)));
  }
}
