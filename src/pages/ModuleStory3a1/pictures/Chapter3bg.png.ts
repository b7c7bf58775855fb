export { default } from '../../ModuleStory3a/pictures/Chapter3bg.png.ts';
