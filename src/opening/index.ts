export { init, publish, showBackground } from './open.ts';
export { rest } from './rest.ts';
