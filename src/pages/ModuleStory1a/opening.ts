/** Chapter 1 opens: its title card, then the landing beside the school. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { rectangle } from '../../cast/kit.ts';
import { school } from '../../cast/places/school.ts';
import { guide } from '../../cast/things/guide.ts';
import { showBackground } from '../../opening/index.ts';
import { clip, mounted, picture } from '../../stage/index.ts';
import { dimmed, spaceshipAnim } from './landing.ts';
import { sentences } from './words.ts';

export const Chapter1Bg = picture('Chapter1Bg.png', 1024, 768);
export const cloudMedium = picture('cloudMedium.png', 165, 92);
export const cloud1 = mounted(cloudMedium);
export const cloud2 = { ...cloud1 };
/** Round the ship, and round the sentences. */
export const HitAreaClip = guide([0, 0, 188.6, 295.2]);

/** The title card. */
export const Page0 = clip({ frames: 74, space: [0, 0, 1024, 768], rows: [{ part: Chapter1Bg }] });

/** The ship comes out of the blue, not from behind an edge: an upright window goes on above. */
const highUp = { line: [0, 0, 0, 56], stops: [[0, '#2370AB'], [1, 'rgba(44,120,178,0)']] } as const;
export const Page1 = clip({
  space: [-12.8, 31.9, 973.4, 582.3],
  rows: [
    { part: cloud2, x: 823.55, y: 360.4, pin: [82.5, 46] },
    { part: school, name: 'ikNode_1', x: 752.05, y: 406.4, pin: [208.6, 166.3], tint: dimmed },
    { part: spaceshipAnim, x: 227.45, y: 486.4 },
    [highUp, rectangle([0, 0, 1024, 56])],
    { part: HitAreaClip, x: 46.85, y: 358.05, scale: [1.6276, 0.8676] },
    ['#FFFFFF', sentences],
    { part: HitAreaClip, x: 115, y: 32, scale: [4.1003, 0.4781] },
    { part: cloud1, x: 69.7, y: 223.3, pin: [82.5, 46] },
  ],
});

export const ModuleStory1a = clip({
  frames: 2,
  labels: { page1: 0, page2: 1 },
  rows: [{ part: Page0, on: 0 }, { part: Page1, on: 1 }],
  scripts: {
    0: (book) => {
      showBackground('ModuleStory1aBg.jpg');
      book.stop();
      PG_ReadOrHighlight(HA_Next);
    },
    1: () => showBackground('bgSky.jpg'),
  },
});
