/*
 * Sets the words of the menu and the parents' panel, ready to be laid on their papers as rows.
 * Each line of a sentence has a left edge, a right edge and a baseline of its own.
 */
import { hole, limb, oval, put } from '../../cast/kit.ts';
import { sentence, word } from '../../words/lettering.ts';

export const menuHeading = sentence('ModuleHudMenu', 'PanelBg2/heading', [[173.7, 239.7, 59.2]], 'edges');
export const menuCaption = sentence('ModuleHudMenu', 'PanelBg2/caption', [[87.9, 324.4, 296.7]], 'edges');

const paragraph = (number: number, lines: readonly [end: number, baseline: number][]) =>
  sentence('ModuleHudInfo', `panelBG/paragraph ${number}`, lines.map(([end, baseline]) => [89.2, end, baseline]), 'edges');

export const heading = sentence('ModuleHudInfo', 'panelBG/heading', [[115, 652.9, 152.7]], 'edges');
/**
 * The order counts: one panel joins all four, another takes the first three by slice and leaves
 * out the last.
 */
export const paragraphs = [
  paragraph(1, [[656.1, 228], [655.7, 253], [231.7, 277.8]]),
  paragraph(2, [[630.5, 327.7], [673.8, 352.6]]),
  paragraph(3, [[673.9, 402.3], [664.9, 427.2], [648.8, 452.2], [179.8, 477]]),
  paragraph(4, [[522.3, 526.9]]),
];

/** The campaign's name. Its first letter throws up its arms, its round one smiles. */
const letters = { size: 57, spacing: 0.4 };
/**
 * Eyes and mouth are holes in the disc, so the paper shows through them.
 */
const face = oval(119.6, 12, 30, 29.3)
  + hole(oval(127.4, 20.2, 4, 5.4) + oval(137.8, 20.2, 4, 5.4) + limb([[126.4, 30, 2.4], [134.6, 34, 3.8], [142.8, 30, 2.4]]));
export const logo = oval(9.2, 0, 10.2, 10.2) + word('title', 'vant', 0, 40.6, letters) + face + word('title', 'la', 155.3, 40.6, letters);
/** The same where it stands on the panel. */
export const logoOnPanel = put(logo, 290.15, 60);
