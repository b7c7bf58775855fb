/** The side panel: seven rows on a sheet of paper. Each page brings buttons of its own. */
import { type Clip, clip, type Cue } from '../../stage/index.ts';
import { optionsPanel } from './images.ts';
import { menuCaption, menuHeading } from './words.ts';

export const PanelBg2 = clip({ space: [0, 0, 539, 768], rows: [{ part: optionsPanel }, ['#725400', menuHeading], ['#725400', menuCaption]] });

interface Buttons { info: Cue; readToMe: Clip; title: Clip; stories: readonly [Clip, Clip, Clip, Clip] }

export const sidePanelContent = ({ info, readToMe, title, stories }: Buttons): Clip => clip({
  space: [0, 0, 539, 768],
  rows: [
    { part: PanelBg2, x: 269.5, y: 384, pin: [269.5, 384] },
    { part: readToMe, x: 169.4, y: 187, pin: [158.3, 25.4] },
    { part: stories[3], x: 210.1, y: 714.75 },
    { part: stories[2], x: 210.1, y: 627.05 },
    { part: stories[1], x: 210.1, y: 539.4 },
    { part: stories[0], x: 210.1, y: 451.75 },
    { part: title, x: 210.1, y: 364.1 },
    { ...info, x: 210.1, y: 118.6 },
  ],
});

/** The same with a cross at the top. */
export const sidePanel = (content: Clip, close: Clip): Clip => clip({
  space: [0, 0, 539, 768],
  rows: [{ part: content, x: 256.9, y: 406.9, pin: [256.9, 406.9] }, { part: close, x: 417.65, y: 36.05 }],
});
