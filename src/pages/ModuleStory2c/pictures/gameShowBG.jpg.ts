/** The same velvet. */
export { default } from './ModuleStory2cBg.jpg.ts';
