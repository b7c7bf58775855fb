export { init, publish, showBackground } from './open.ts';
