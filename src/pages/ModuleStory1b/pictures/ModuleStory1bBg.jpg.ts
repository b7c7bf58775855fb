/** What stands behind the page while it loads: the same room, so that nothing jumps when the class comes in. */
export { default } from './indoorBG.jpg.ts';
