/** A row of the menu: a thick white card, with a little picture at its left for those who can't read its words yet. */
import { block, oval } from '../../../cast/kit.ts';
import { star } from '../../../cast/star.ts';
import { moods } from '../../../pictures/cards/smallWorld.ts';
import { type Sheet, sheet } from '../../../pictures/sheet.ts';
import { centred, inscription, word } from '../../../words/lettering.ts';

/** The card fills its rectangle. What is painted shows in its left part, 128 wide. */
export function row(file: string, height: number, paint: (on: Sheet) => void): string {
  const on = sheet(398, height), { draw, within } = on, card = block(1, 1, 397, height - 7, 24), middle = height / 2 - 3;
  draw('#E4CFA0', block(1, 1, 397, height - 1, 24));
  draw('#FFFFFF', card);
  within(card, () => within(oval(-60, -40, 190, height + 74), () => paint(on)));

  const [, chapter, text] = /^(\d)? ?(.*)$/.exec(inscription('ModuleHud', file))!;
  if (chapter) {
    draw('#FFFFFF', star(131, middle, 27));
    draw('#FEDE00', star(131, middle, 22));
    draw('#6B3F00', centred('title', chapter, 131, middle + 9, { size: 25 }));
  }
  const lines = text!.split(/ (?=to )/); // "Read to Me" leaves room for its switch
  for (const [i, line] of lines.entries())
    draw('#725400', word('title', line, chapter ? 158 : 146, middle + 12 + 33 * (i - (lines.length - 1) / 2), { size: 36 }));
  return on.svg();
}

/** A chapter's row: its title card in small. */
export const chapterRow = (chapter: 1 | 2 | 3 | 4, height: number, paint: (on: Sheet) => void): string => row(`chapter${chapter}Btn.png`, height, (on) => {
  const [, above, , below] = moods[chapter].sky;
  on.draw(on.down(0, height, [0, above], [1, below]), on.everywhere);
  paint(on);
});
