export { init, pictures, publish, showBackground } from './open.ts';
export { rest } from './rest.ts';
