/** The switch of "Read to Me": on, Pelko is all ears; off, he sleeps. */

import { block } from '../../../cast/kit.ts';
import { figure } from '../../../pictures/figure.ts';
import { asleep, happy } from '../../../pictures/pelko/faces.ts';
import { sheet } from '../../../pictures/sheet.ts';
import { centred, inscription } from '../../../words/lettering.ts';

export function position(name: 'onSwitch.png' | 'ofSwitch.png'): string {
  const on = sheet(109, 77), { draw } = on, reads = name === 'onSwitch.png';
  draw(reads ? '#4A7D2B' : '#6F6757', block(1, 9, 108, 67, 29));
  // The lighter face starts 4 lower than the darker one and ends with it, so a dark rim stays
  // along the top.
  draw(reads ? '#629F3E' : '#8F8673', block(1, 13, 108, 67, 27));
  draw('#FFFFFF', centred('title', inscription('ModuleHud', name), reads ? 27 : 80, 48, { size: 26 }));
  // The face works as the knob: on, it sits at x 79 with the word at 27; off, at 30 with the word
  // at 80.
  figure(on, reads ? happy : asleep, { x: reads ? 79 : 30, y: 39, pin: [104, 75], scale: 0.165 });
  return on.svg();
}
