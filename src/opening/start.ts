/** The script that all pages share. It leaves the bridge's functions, `init`, and one name for the pages' own scripts to build on. */
import * as bridge from '../bridge/index.ts';
import * as rooms from './rooms.ts';

declare global {
  var pelko: typeof rooms;
}

Object.assign(window, bridge, { init: rooms.init, pelko: rooms });
