/** Five friends sing about sharing, and their words come line by line. Who likes it can have it sung again. */
import { HA_Next } from '../../bridge/index.ts';
import { oval } from '../../cast/kit.ts';
import { playSound, stopSounds } from '../../sound/index.ts';
import { type Clip, clip, type Cue, drawing, during, mounted, picture, springy } from '../../stage/index.ts';
import { Kid4 } from './greta.ts';
import { keepTime } from './keepTime.ts';
import { Kid3 } from './ken.ts';
import { Kid2 } from './mina.ts';
import { Kid1 } from './omar.ts';
import { Pelko } from './pelko.ts';
import { everyone, grapesAlone, halfTheFun, passTheBowl, refrain, theLastGrape } from './words.ts';

const line = (words: string) => drawing([0, 0, 990, 45.5], () => [['#545145', words]]);
export const Lyrics1 = line(grapesAlone);
export const Lyrics2 = line(halfTheFun);
export const Lyrics3 = line(passTheBowl);
export const Lyrics3b = line(everyone);
export const Lyrics4 = line(refrain);
export const Lyrics5 = line(theLastGrape);

/** A line fades in within a few frames, and stands until the next one comes. */
const sung = (part: Clip, from: number, fade: number, to: number, more?: Cue['moves']): Cue =>
  ({ part, on: `${from}-${to}`, x: 509.15, y: 53, pin: [494.9, 23], alpha: 0, moves: { [`${from}-${from + fade}`]: { alpha: 1 }, ...more } });

/** Whatever else of them sways, their feet stay where they are. */
const shadows = oval(166, 394, 94, 20) + oval(448, 394, 130, 20) + oval(758, 404, 96, 20) + oval(294, 633, 132, 26) + oval(592, 648, 150, 40);

/** The button is not part of the scene: it stands before it, on the page. */
const replayButton = () => exportRoot.find('page').find('replayBtn');

let stopKeepingTime = () => {};

export const Anim = clip({
  frames: 1331,
  space: [14.3, 30, 989.9, 647.4],
  labels: { state1: 0, sound_song: 24, showReplay: 1231, state2: 1309, safetyState: 1322 },
  rows: [
    ['rgba(0,0,0,0.14)', shadows],
    // they play on for as long as the page is there
    { part: Kid4, x: 394.4, y: 571.85, pin: [78.7, 135.3] },
    { part: Kid3, x: 862.05, y: 358, pin: [112.5, 165.3] },
    { part: Kid2, x: 522.15, y: 354.25, pin: [83.5, 162.7] },
    { part: Kid1, x: 278.5, y: 362.45, pin: [104.9, 166.5] },
    { part: Pelko, x: 700.75, y: 559.9, pin: [116.8, 154.1], skew: [0, 180] },

    { ...sung(Lyrics1, 29, 4, 146), y: 53.25 },
    sung(Lyrics2, 147, 3, 257),
    sung(Lyrics3, 258, 2, 381),
    sung(Lyrics3b, 382, 3, 489),
    sung(Lyrics4, 490, 2, 608),
    sung(Lyrics4, 609, 2, 717),
    sung(Lyrics5, 718, 3, 839),
    sung(Lyrics4, 840, 3, 954),
    sung(Lyrics4, 955, 4, 1070),
    sung(Lyrics4, 1071, 3, 1181),
    sung(Lyrics4, 1182, 3, 1276, { '1216-1276': { alpha: 0 } }),
  ],
  scripts: {
    0: () => { replayButton().own = { alpha: 0 }; },
    24: (scene) => { // they begin together
      stopKeepingTime();
      scene.stop();
      playSound('song').whenHeard = () => {
        scene.play();
        stopKeepingTime = keepTime(scene);
      };
    },
    1322: (scene) => {
      const button = replayButton();
      scene.stop();
      stopKeepingTime();
      const growing = during(750, springy, (way) => { button.own = { alpha: way, scale: [0.3 + 0.7 * way, 0.3 + 0.7 * way] }; });
      button.whenTapped = () => {
        console.log('goto state1');
        button.whenTapped = undefined;
        growing();
        button.own = undefined; // all there, until the song begins
        stopSounds();
        scene.play();
      };
      HA_Next();
    },
  },
});

export const repeat = picture('repeat.png', 118, 115);
export const replay = mounted(repeat);

export const Page0 = clip({ space: [90.8, 98, 883.8, 649.5], rows: [
  { part: Anim, name: 'animClip', x: 62, y: 37, pin: [62, 37] },
  { part: replay, name: 'replayBtn', x: 509.75, y: 690, pin: [59, 57.5] },
] });
export const ModuleStory3b = clip({ space: [512, 384, 1288, 384], rows: [{ part: Page0, name: 'page', x: 431.6, y: 343.2, pin: [431.6, 343.2] }] });
