/** Yellow buttons, thick enough to press. They fill their pictures, and so does the tap. */
import { block } from '../cast/kit.ts';
import { sheet } from './sheet.ts';

/** What stands on it is brown. `round` is the radius of its corners, as a part of its height. */
export function button(width: number, height: number, sign: string, round = 0.3): string {
  const { draw, svg } = sheet(width, height), rim = height * 0.069, lip = rim * 1.4, r = height * round;
  draw('#FFFFFF', block(0, 0, width, height, r + rim * 0.9));
  draw('#E39A00', block(rim, rim, width - rim, height - rim, r));
  draw('#FEDE00', block(rim, rim, width - rim, height - rim - lip, r));
  draw('#FFF08A', block(r + rim * 0.4, rim * 1.9, width - r - rim * 0.4, rim * 2.6, rim * 0.35));
  draw('#6B3F00', sign);
  return svg();
}
