/** The same classroom as on the first day. */
export { default } from '../../ModuleStory1b/pictures/indoorBG.jpg.ts';
