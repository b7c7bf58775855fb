/** What belongs to the night: the stars, and those that fall. */
import { limb, shape } from '../../cast/kit.ts';
import { drawing, inPlace, mounted, picture, type Row } from '../../stage/index.ts';

export const ModuleStory4eStars = picture('ModuleStory4eStars.png', 1024, 768);
export const StarsCache = mounted(ModuleStory4eStars);
export const ModuleStory4eBgStars = inPlace(StarsCache, 512, 384);

/** A small star, one of its points drawn out into a tail. */
export const Star_Glow = drawing([0, 0, 45.7, 15.7], () => [
  ['#FFFFFF', shape([[0, 7.9, 0], [5.4, 5.6, 1], [7.6, 0, 0], [9.8, 5.4, 1], [45.7, 7.2, 0], [9.8, 10.4, 1], [7.8, 15.7, 0], [5.4, 10.2, 1]])],
]);
const haze = (): Row[] => [['rgba(251,237,161,0)', shape([[0, 25.4], [34.8, 0], [69.6, 25.4], [34.8, 50.7]])]];
export const starGlow1 = drawing([0, 0, 69.6, 50.7], haze), starGlow2 = { ...starGlow1 };

const glow = ['#FFFFFF', 0, 0, 15] as const;
/** It falls to the left. */
export const Shooting_Star = drawing([-16, -16.9, 81, 51.9], () => [
  { part: starGlow1, x: 20.9, y: 8.45, pin: [34.8, 25.4] }, { part: Star_Glow, x: 7.8, y: 7.9, pin: [7.8, 7.9], shadow: glow },
]);
/** It falls to the right. */
export const Shooting_Star2 = drawing([-35.5, -18.6, 81, 53.6], () => [
  { part: starGlow2, x: 4.4, y: 6.8, pin: [34.8, 25.4] }, { part: Star_Glow, x: 0.9, y: 3.1, pin: [25.2, 3.1], skew: [0, 180], shadow: glow },
]);

export const spacebg = picture('spacebg.png', 1024, 768);
export const Space = drawing([0, 0, 1024, 794.3], () => [
  { part: spacebg, y: 26.25 },
  [{ line: [254, 0, 490.5, 0], stops: [[0, '#FFFFFF'], [1, 'rgba(255,255,255,0.239)']] }, limb([[259, 30, 10], [370, 4, 6], [490, 20, 1]])],
]);
