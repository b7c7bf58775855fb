/** What the sign over the stage says: the name of the show, or what is asked. */
import { type Clip, clip, type Cue, drawing, flipBook, mounted, picture } from '../../stage/index.ts';
import { angry, disappointed, excited, frustrated, proud, scared, title } from './words.ts';

export const GameShowSign = picture('GameShowSign.png', 497, 204);
export const Sign = mounted(GameShowSign);

const line = (words: string, height = 75) => drawing([0, 0, 521.1, height], () => [['#FFFFFF', words]]);
export const iGetTheFeelingTitle = line(title);
export const whoIsFrustrated = line(frustrated), whoIsDis = line(disappointed, 72.1), whoIsAng = line(angry);
export const whoIsExcited = line(excited), whoIsScared = line(scared), whoIsProud = line(proud);

const glowing = (part: Clip, x: number): Cue => ({ part, x, y: 37.5, pin: [260.6, 37.5], shadow: ['#FFFF00', 0, 0, 11] });
export const Title = drawing([-12, -12, 549, 102], () => [glowing(iGetTheFeelingTitle, 260.6)]);
/**
 * The order is a contract: showQuestion(2) holds frame 2, whoIsAng. At x 164 a caption starts at
 * 514.65 - 165.5 + 164 - 260.6 = 252.55 in Page0, exactly where Title starts.
 */
export const Questions = clip({
  frames: 6,
  space: [-108.6, -12, 548, 102],
  rows: flipBook(6, { ...[whoIsFrustrated, whoIsDis, whoIsAng, whoIsExcited, whoIsScared, whoIsProud].map((part) => [glowing(part, 164)]) }),
  scripts: { 0: (captions) => captions.stop() },
});
