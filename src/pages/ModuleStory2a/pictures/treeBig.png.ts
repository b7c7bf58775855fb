/** The tree of the yard. */
export { default } from '../../ModuleStory1e/pictures/treeBig.png.ts';
