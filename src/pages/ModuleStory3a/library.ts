/** Chapter 3 opens: its title card. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { clip, picture } from '../../stage/index.ts';

export const Chapter3bg = picture('Chapter3bg.png', 1024, 768);
/**
 * HA_Next is handed over uncalled, and the arrow function holds everything back until frame 0
 * runs.
 */
export const ModuleStory3a = clip({ rows: [{ part: Chapter3bg, x: 1 }], scripts: { 0: () => PG_ReadOrHighlight(HA_Next) } });
