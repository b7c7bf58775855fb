/**
 * Pelko, the hero of the book. A pose of his is a list of placements, from back to front: what he is made of is drawn here, once,
 * and the pose says where it goes. Only his arms and what is on his face are made for it, by functions that know how he looks:
 *
 *     export const waiting = drawing([0, 0, 320, 460], () => {
 *       const near = arm([[64, 278, 25], [58, 322, 24], [66, 352, 21]], 'relaxed', 1);               // shoulder, elbow, wrist, and a hand
 *       return [
 *         [shadeOnSand, at(oval(0, 0, 202, 37), 153, 426)],
 *         ...helmet({ x: 121, y: 145, … }, { x: 122, y: 146, … }, [120, 98]),                        // rim, glass, and where it shines
 *         { part: leftLeg, x: 106, … }, { part: rightLeg, x: 185, … }, { part: suit, … }, { part: collar, … }, { part: badge, … },
 *         { part: shortFeeler, … }, { part: longFeeler, … },
 *         ...looking({ x: 118, y: 188, … }, [{ x: 96, … }, { x: 152, … }], [{ x: 110, … }, { x: 161, … }]), // face, eyes, pupils
 *         ...mouth('talking', 142, 210, 60, 34, -8),
 *         [green, near.skin], [crease, near.lines], [sleeve, near.sleeve],
 *       ];
 *     });
 *
 * A whole one: `pages/ModuleStory1d/pelko.ts`. What each feeling does with his face and arms: `feelings.ts`.
 */
export * from './arms.ts';
export * from './cockpit.ts';
export * from './colours.ts';
export * from './expressions.ts';
export * from './eyes.ts';
export * from './heads.ts';
export * from './helmet.ts';
export * from './legs.ts';
export * from './mouths.ts';
export * from './running.ts';
export * from './suits.ts';
export * from './waving.ts';
