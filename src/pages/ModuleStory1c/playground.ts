/** Playtime: Mina swings, Greta jumps, and Pelko looks on. Nobody taps here; the next page comes by itself. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { groupShadows, skippingGame } from '../../cast/skipping/game.ts';
import { guide } from '../../cast/things/guide.ts';
import { clip, drawing, picture } from '../../stage/index.ts';
import { Pelko } from './pelko.ts';
import { Swing } from './swing.ts';
import { sentences } from './words.ts';

export const boyShadows = groupShadows(10.8, 598); // all of it on the stage: in wide windows a cut would show
export const skippingAnimation = skippingGame(boyShadows);

export const cloudMedium = picture('cloudMedium.png', 165, 92);
export const Background = drawing([0, 0, 1024, 768], () => [{ part: cloudMedium, x: 814.65, y: 121.5 }]);
export const HitAreaClip = guide([0, 0, 30.1, 30.1]);

export const Page0 = clip({ space: [55.9, 31.9, 979.4, 691.6], rows: [
  { part: skippingAnimation, x: 700, y: 585.1, pin: [4.9, 360.5], scale: 0.5381, skew: [0, 0.1706] },
  { part: Swing, x: 664.9, y: 647.3, pin: [169.5, 166.8] },
  { part: Pelko, x: 207.9, y: 545.85, pin: [148.8, 200.6] },
  ['#FFFFFF', sentences],
  { part: HitAreaClip, x: 115, y: 32, scale: [22.6718, 4.8509] },
] });

export const ModuleStory1cBg = picture('ModuleStory1cBg.jpg', 1024, 768);
export const ModuleStory1c = clip({
  rows: [
    { part: Background },
    { part: ModuleStory1cBg, y: -790 }, // above the stage, out of sight
    { part: Page0 },
  ],
  scripts: { 0: () => PG_ReadOrHighlight(HA_Next, -14000) }, // the recording ends with fourteen silent seconds: nobody waits for them
});
