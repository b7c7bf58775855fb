/** A place that feels a tap though nothing is seen of it: what is there to press is painted in the picture beneath. */
import { type Box, type Clip, clip } from '../../stage/index.ts';

/** The colour is so faint that only a finger notices. */
export const tapBox = (color: string, [x, y, w, h]: Box, action: () => void, space?: Box): Clip => clip({
  ...(space && { space }),
  rows: [[color, `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h}L${x} ${y + h}Z`]],
  scripts: { 0: (me) => { me.whenTapped = action; } },
});
