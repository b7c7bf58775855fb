export { default } from './ModuleStory1dBg.jpg.ts';
