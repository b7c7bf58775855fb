export { prepare } from './ahead.ts';
export { Actor, type Child, type Pose } from './actor.ts';
export * from './clip.ts';
export { loadImage } from './pictures.ts';
export { Stage } from './stage.ts';
export { everyTick, holdClock, later, perSecond } from './ticker.ts';
export * from './tween.ts';
