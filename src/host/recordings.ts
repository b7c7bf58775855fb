/** What is heard on a page, from its folder in Content/audio/. */
import type { Place } from './road.ts';

const silent = ['ModuleTitle', 'ModuleStory2c', 'ModuleStory3b', 'ModuleStory4e']; // the narrator leaves them to others
const beneath = ['ModuleTitle/theme', 'ModuleStory1c/Page0/ambient', 'ModuleStory3a1/Page0/ambient', 'ModuleStory4e/Page0/ambient', 'ModuleStory4g/Page1/themeStripped'];

const lulls: Record<string, number> = { ModuleStory1c: 14 }; // seconds of silence after the last word, to watch the children play

export function recordings({ module, page }: Place) {
  const folder = module === 'ModuleTitle' ? module : `${module}/Page${page}`;
  return {
    narration: silent.includes(module) ? undefined : `${folder}/narration`,
    lull: lulls[module] ?? 0,
    music: beneath.find((file) => file.startsWith(`${folder}/`)),
  };
}
