/** Omar turns to Pelko, and puts his head before the helmet: his face is seen whole. */
import { rectangle } from '../../cast/things/guide.ts';
import { type Cue, drawing, type Row } from '../../stage/index.ts';
import { askingHead, beamingHead } from './omar.ts';

const there = rectangle([340, 220, 100, 236]); // to where nobody else's head is
const laidOver = (head: () => readonly Row[], on: Cue['on'], x: number, y: number): Cue =>
  ({ part: drawing([-40, -30, 300, 270], head), on, x, y, inside: there });

export const omarBesidePelko: readonly Cue[] = [laidOver(askingHead, '456-675', 426.25, 277.05), laidOver(beamingHead, '676-729', 372.45, 258.15)];
