/** The stage of the feelings show. Who will come on waits above it or beside it. */
import { rectangle } from '../../cast/kit.ts';
import { guide } from '../../cast/things/guide.ts';
import { podium, spotlights } from '../../cast/things/show.ts';
import { clip, drawing, inPlace, mounted, picture } from '../../stage/index.ts';
import { openShow } from './game.ts';
import { outro3 } from './gretaClaps.ts';
import { outro2 } from './kenClaps.ts';
import { outro1 } from './omarClaps.ts';
import { Questions, Sign, Title } from './sign.ts';
import { Kid_Angry, Kid_Disappointed, Kid_Excited, Kid_Frustrated, Kid_Proud, Kid_Scared } from './turning.ts';

export const clueBtn = picture('clueBtn.png', 113, 110);
export const hintButtonCache = mounted(clueBtn);
/**
 * Half of 113 by 110 is (56.5, 55), the middle of the button. The row in Page0 pins it at the same
 * point, so when offerHint and hideHint change its scale it grows and shrinks about its middle.
 */
export const HintButton = inPlace(hintButtonCache, 56.5, 55);

/** Marks a podium: its middle is where a friend stands, give or take his height. */
export const Hitter = guide([0, 0, 218, 345.9]);
/**
 * Half of 218 by 345.9 is about (109, 173), so x and y in a hitter row give the middle of the
 * mark. stand takes this pair over as the place of the friend.
 */
const onPodium = { part: Hitter, pin: [109, 173] } as const;

/**
 * The game finds these rows by name, and stand looks up the hitters for their places, so a name
 * changed here must change in staging.ts too. Title and question lie over the sign, and one fades
 * in as the other fades out.
 */
export const Page0 = clip({ space: [97.9, 1.3, 926.1, 741.3], rows: [
  { part: spotlights, name: 'spotlightClip', x: -9.5, y: 21.5, pin: [-9.5, 21.5], sheer: true },
  { part: HintButton, name: 'hintBtn', x: 508.05, y: 687.55, pin: [56.5, 55], alpha: 0 },
  { part: Sign, name: 'signClip', x: 260.25, y: 1.25 },
  { part: Questions, name: 'question', x: 514.65, y: 121.25, pin: [165.5, 43.1], alpha: 0 },
  { part: Title, name: 'titleClip', x: 513.15, y: 115.65, pin: [260.6, 37.5] },
  { ...onPodium, name: 'hitter2', x: 817.7, y: 403.4 },
  { ...onPodium, name: 'hitter1', x: 508.7, y: 445.45 },
  { ...onPodium, name: 'hitter0', x: 206.9, y: 403.4 },
] });

/**
 * The podiums have no name, and so prepare leaves them in sight when it hides the named rows other
 * than page0. Each friend waits above the picture until stand brings him to a hitter; the y given
 * here is then replaced, and mostly just the pin's height is kept.
 */
export const ModuleStory2c = clip({
  rows: [
    { part: podium, x: 697.45, y: 505.05 },
    { part: podium, x: 509, y: 620.3, pin: [118.2, 70.5] },
    { part: podium, x: 208.3, y: 575.55, pin: [118.2, 70.5] },
    { part: outro2, name: 'outro2', x: 81.65, y: -619.6, pin: [0.1, -140.1] },
    { part: Page0, name: 'page0', x: -5, y: -1.25 },
    { part: Kid_Disappointed, name: 'kid_disappointed', x: 346.85, y: -458.15, pin: [0.5, -151.5] },
    { part: Kid_Scared, name: 'kid_scared', x: 20.6, y: -201.05, pin: [-1.9, -140.4] },
    { part: Kid_Frustrated, name: 'kid_frustrated', x: 649.75, y: -579.15, pin: [47.1, -148.2] },
    { part: outro3, name: 'outro3', x: 1141.35, y: -616.5, pin: [-1.9, -128.2] },
    { part: Kid_Angry, name: 'kid_angry', x: 1102.9, y: -91.9 },
    { part: Kid_Excited, name: 'kid_excited', x: 816.55, y: -577.5, pin: [38.5, -145.8] },
    { part: Kid_Proud, name: 'kid_proud', x: 716.2, y: -243.45, pin: [-51.1, -152.7] },
    { part: outro1, name: 'outro1', x: 1453.4, y: -365.95 },
  ],
  scripts: { 0: openShow },
});

// What the show does without.
export const gameShowBG = picture('gameShowBG.jpg', 1024, 768);
export const curtains = mounted(gameShowBG);
/**
 * The three podiums are those of ModuleStory2c, moved 0.85 to the left and 0.1 up.
 */
export const Background = clip({ space: [0, 0, 1024, 768], rows: [
  { part: curtains },
  { part: podium, x: 696.6, y: 504.95 },
  { part: podium, x: 508.15, y: 620.2, pin: [118.2, 70.5] },
  { part: podium, x: 207.45, y: 575.45, pin: [118.2, 70.5] },
] });
export const KidContainer = drawing([-70, -275.8, 146, 281.5], () => [['#666666', rectangle([-69.5, -275.3, 145, 280.5]), 1]]);
