/** The classroom: Pelko shows his book to four classmates, and the child turns its pages. */
import { PG_PlayAudio } from '../../bridge/index.ts';
import { showBackground } from '../../opening/index.ts';
import { clip, picture } from '../../stage/index.ts';
import { book } from './book.ts';
import { kid3 } from './children/greta.ts';
import { kid1 } from './children/ken.ts';
import { kid2 } from './children/mina.ts';
import { kid4 } from './children/omar.ts';
import { pelko } from './pelko.ts';
import { sentences } from './words.ts';

/**
 * In the order of the book's frames, since the frame number picks the sound.
 */
const sounds = ['Planet', 'Ship', 'House', 'Bark2'];

/**
 * Later rows lie in front: Pelko and his book at the back, Omar nearest.
 */
export const Page0 = clip({
  space: [32.4, 33.9, 944.6, 715.4],
  rows: [
    { part: pelko, x: 816.75, y: 477.35 },
    { part: book, name: 'bookInstance', x: -0.15, y: -1.45 },
    { part: kid1, x: 225.3, y: 459.85, pin: [97.9, 117.8] },
    { part: kid2, x: 161.2, y: 536.05, pin: [128.8, 122] },
    { part: kid3, x: 320.05, y: 597.15, pin: [103.1, 140.3] },
    { part: kid4, x: 548.55, y: 625.85, pin: [111.2, 123.4] },
    ['#666666', sentences],
  ],
  scripts: {
    0: (page) => {
      const book = page.find('bookInstance');
      // This is the book on stage, found by its name, and not the imported clip of the same name.
      book.whenTapped = () => {
        // Wraps round after the last page: (3 + 1) % 4 = 0. The first tap leads to frame 1, so the
        // planet's sound is heard only on coming round again.
        const next = (book.frame + 1) % sounds.length;
        book.goTo(next); // the last page says so before its sound begins
        PG_PlayAudio(`../audio/ModuleStory1b/Page0/sound${sounds[next]}.mp3`, false, false, 0.55);
      };
    },
  },
});

export const ModuleStory1bBg = picture('ModuleStory1bBg.jpg', 1024, 768);
/**
 * The picture is 768 high, so at -824 its lower edge is at -56, still above the stage. The room
 * one sees comes from showBackground.
 */
export const ModuleStory1b = clip({
  rows: [
    { part: ModuleStory1bBg, y: -824 }, // above the stage, out of sight
    { part: Page0, x: 512.3, y: 509.4, pin: [512.3, 509.4] },
  ],
  scripts: { 0: () => showBackground('indoorBG.jpg') },
});
