/** Grapes! Pelko cannot wait for his turn: a tap, and off he goes. */
import { tableInRoom } from '../../cast/lunch/table.ts';
import { clip } from '../../stage/index.ts';
import { flight } from './flight.ts';
import { eatingLoopGraphic, Pelko2 } from './pelko.ts';
import { sentences } from './words.ts';

export const Anim2 = flight(Pelko2, eatingLoopGraphic);
/** He flies in front of the words. */
export const Page2 = clip({ space: [40.3, 31.9, 1024.4, 658.3], rows: [...tableInRoom, ['#545145', sentences], { part: Anim2 }] });
export const ModuleStory3a2 = clip({ rows: [{ part: Page2 }] });
