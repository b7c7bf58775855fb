export { Actor } from './actor.ts';
export * from './clip.ts';
export { whenLeft } from './leaving.ts';
export { fine, type ImageFile, loadImage, plain } from './pictures.ts';
export type { Child, Pose } from './role.ts';
export { Stage } from './stage.ts';
export { everyTick, forgetAlarms, holdClock, isHeld, later, now, perSecond, turnClock } from './ticker.ts';
export * from './tween.ts';
