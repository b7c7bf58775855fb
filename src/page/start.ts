/** The script that all pages share. It leaves the bridge's functions, `init`, and one name for the pages' own scripts to build on. */
import * as bridge from '../bridge/index.ts';
import * as sound from '../sound/index.ts';
import * as stage from '../stage/index.ts';
import * as page from './index.ts';

const rooms = { ...stage, ...sound, ...bridge, ...page };
declare global {
  var pelko: typeof rooms;
}

Object.assign(window, bridge, { init: page.init, pelko: rooms });
