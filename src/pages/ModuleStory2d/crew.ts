/** A crew: Pelko gives, and the others may take. More of it than the first moment is never played. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { clip } from '../../stage/index.ts';
import { Kids, KidsWithRocket } from './friends.ts';
import { Pelko1, Pelko2, Pelko3 } from './pelko.ts';
import { sentences } from './words.ts';

export const HitAreaClip = guide([0, 0, 188.6, 186.4]);

const hero = { x: 278.75, y: 429.85, pin: [214.7, 207.5] } as const, friends = { x: 768.8, y: 439.55, pin: [218.7, 192.4] } as const;
export const anim = clip({
  frames: 100,
  space: [56.1, 185.3, 936.6, 502],
  labels: { state1: 0, state2: 11, state3: 22, state4: 76, safeState: 88 },
  rows: [
    { part: Pelko2, on: '0-21', ...hero }, // he holds the rocket out,
    { part: Pelko1, on: '22-45', ...hero }, // a little farther,
    { part: Pelko3, on: '46-99', ...hero }, // and lets go
    { part: Kids, on: '0-45', ...friends },
    { part: KidsWithRocket, on: '46-99', ...friends },
  ],
  scripts: {
    0: (scene) => {
      scene.stop();
      PG_ReadOrHighlight(HA_Next, -1500);
    },
  },
});

export const Page0 = clip({ space: [56.1, 32, 936.6, 657.3], rows: [
  { part: anim },
  { part: HitAreaClip, x: 95.75, y: 261.05, scale: [2.1161, 2.2972] },
  ['#FFFFFF', sentences],
  { part: HitAreaClip, x: 115, y: 32, scale: [4.4667, 0.8745] },
] });
