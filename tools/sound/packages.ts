/** The programs that make and judge the sounds: all of them come with Debian's packages. */
import { existsSync } from 'node:fs';

const tools = { sox: '/usr/bin/sox', lame: '/usr/bin/lame' };
export const voiceFile = '/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice';
export const instrumentsFile = '/usr/share/sounds/sf2/FluidR3_GM.sf2';
export const listenerFolder = '/usr/share/pocketsphinx/model/en-us';

export const toMake = {
  ...tools,
  festival: '/usr/bin/festival',
  'festvox-us-slt-hts': voiceFile,
  fluidsynth: '/usr/bin/fluidsynth',
  'fluid-soundfont-gm': instrumentsFile,
};
export const toHear = { ...tools, pocketsphinx: '/usr/bin/pocketsphinx_batch', 'pocketsphinx-en-us': listenerFolder };

/** Ends the program with the command that brings what is missing. */
export function need(packages: Record<string, string>) {
  const missing = Object.keys(packages).filter((name) => !existsSync(packages[name]!));
  if (!missing.length) return;
  console.error(`These packages are missing. Run: apt-get install --no-install-recommends ${missing.join(' ')}`);
  process.exit(1);
}
