export { default } from '../../ModuleStory1a/pictures/cloudMedium.png.ts';
