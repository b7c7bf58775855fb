/** Pieces of the game under the names that the libraries of its pages give them. */
export { kenAtRope as boy02Figure, kenTurning as boy02MovingArm, kenWatching as boy02Head, omarAtRope as boy01Figure, omarTurning as boy01MovingArm, omarWatching as boy01Head } from './boys.ts';
export { jumperShadow as girlShadow } from './game.ts';
export { armLeft as girlArm1, armRight as girlArm2, dress as girlBody, gretaMerry as girlJumphead } from './greta.ts';
export { ropeAtFeet as rope2, ropeOnGround as rope3, ropeOverhead as RopeJump } from './rope.ts';
