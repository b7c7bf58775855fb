/** Under the big tree: first Pelko is alone there, then Mina comes. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { at, oval } from '../../cast/kit.ts';
import { guide } from '../../cast/things/guide.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { clip, picture } from '../../stage/index.ts';
import { PelkoSad } from './pelko.ts';
import { SpeechSequence } from './talk.ts';
import { heIsSad, tapMina } from './words.ts';

export const treeBig = picture('treeBig.png', 250, 374);
/**
 * Page1 stretches this guide over its sentence: 234 × 3.3434 is about 782 wide and 311 × 0.4854
 * about 151 high, from (115, 32).
 */
export const hitter = guide([0, 0, 234, 311]);

export const Page0 = clip({ rows: [{ part: PelkoSad, x: 567.2, y: 475.95, pin: [113.5, 155.7] }, ['#FFFFFF', heIsSad]] });

export const Page1 = clip({ rows: [
  { part: SpeechSequence, x: 394.1, y: 459.85, pin: [326.4, 189.7] },
  ['#FFFFFF', tapMina],
  { part: hitter, x: 115, y: 32, scale: [3.3434, 0.4854] },
] });

/**
 * One frame for each page, with tree and shadow on both. The pages have x and y equal to their
 * pin, so they are not shifted at all.
 */
export const ModuleStory1e = clip({
  frames: 2,
  labels: { page1: 0, page2: 1 },
  rows: [
    [shadeOnSand, at(oval(0, 0, 214, 38), 859.25, 579.9)],
    { part: treeBig, x: 736, y: 209 },
    { part: Page0, on: 0, x: 567.4, y: 494.9, pin: [567.4, 494.9] },
    { part: Page1, on: 1, x: 405.6, y: 471.6, pin: [405.6, 471.6] },
  ],
  scripts: { 0: (book) => {
    // Without this stop the book would run on into the second page. HA_Next is handed over, not
    // called here.
    book.stop();
    PG_ReadOrHighlight(HA_Next);
  } },
});
