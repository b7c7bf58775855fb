/** A place that feels a tap though nothing is seen of it: what is there to press is painted in the picture beneath. */
import { type Box, type Clip, clip } from '../../stage/index.ts';

const faint = 'rgba(252,241,219,0.008)'; // the paper's own colour, just enough of it to be felt

export const tapBox = ([x, y, w, h]: Box, action: () => void, bounds?: Box): Clip => clip({
  ...(bounds && { bounds }),
  rows: [[faint, `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h}L${x} ${y + h}Z`]],
  scripts: { 0: (me) => { me.whenTapped = action; } },
});
