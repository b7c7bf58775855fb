/** Somebody has wound Pelko up, and Ken's planets hang much too near. A tap lets him go. */
import { highlight, PG_ReadOrHighlight, PG_SkipOtherHighlight, unhighlight } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { clip, drawing, glide } from '../../stage/index.ts';
import { Anim } from './crash.ts';
import { Pelko1 } from './pelko.ts';
import { Instructions } from './turnArrow.ts';
import { woundUp } from './words.ts';

export const HitAreaClip = guide([0, 0, 170.2, 180.8]);
export const NeededText = drawing([0, 0, 833.5, 211.5], () => [['#555245', woundUp]]);

/**
 * The names are what the script looks the parts up by, so rename them in both places. HitAreaClip
 * is stretched twice: to about 353 by 404 over Pelko, and to about 920 by 243 over the sentence.
 */
export const Page0 = clip({
  space: [13.6, 32, 1021.3, 618.9],
  rows: [
    { part: Pelko1, name: 'pelkoClip', x: 189.95, y: 468.9, pin: [121.5, 166.6] },
    { part: Anim, name: 'animClip' },
    { part: Instructions, name: 'instructionBtn', x: 149.95, y: 505.1 },
    { part: HitAreaClip, x: 190.35, y: 447, pin: [85.2, 97.5], scale: [2.0747, 2.2328] },
    { part: NeededText, x: 531.8, y: 139, pin: [416.8, 107] },
    { part: HitAreaClip, x: 115, y: 32, scale: [5.4044, 1.342] },
  ],
  scripts: {
    // The scene is stopped and the hint made clear before anything else, so that neither shows too
    // early. The highlight and the hint's fading in wait for the callback.
    0: (page) => {
      const hero = page.find('pelkoClip'), scene = page.find('animClip'), hint = page.find('instructionBtn');
      scene.stop();
      hint.own = { alpha: 0 };
      PG_ReadOrHighlight(() => {
        highlight(hero, -23.15);
        glide(hint, 'alpha', 1, 500);
      }, -3500);
      // The tap undoes what the callback did, hides the standing Pelko, and only then starts the
      // scene that was stopped above.
      hero.whenTapped = () => {
        console.log('play clip');
        PG_SkipOtherHighlight();
        unhighlight(hero);
        hero.own = { alpha: 0 }; // from now on he spins in the scene
        glide(hint, 'alpha', 0, 0); // it may still be coming
        scene.play();
      };
    },
  },
});
