/** The same room under its older name. */
export { default } from './ModuleStory4eBg.jpg.ts';
