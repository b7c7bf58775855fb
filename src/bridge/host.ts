/** What a page tells its host, in short action strings. The host is looked up at every call: it may come and go. */
type Host = (action: string) => void;
const name = 'invokeHostAction';

/** The host's function, as its window's own. A window that can't be read has none. */
function entry(where: () => Window): Host | undefined {
  try {
    const there = where() as unknown as Record<string, unknown>, found = there[name];
    return typeof found === 'function' ? found.bind(there) : undefined;
  } catch {
    return undefined;
  }
}
const find = () => entry(() => window.parent) ?? entry(() => window);

export const hasHost = (): boolean => find() !== undefined;

export function HA_ParseAction(action: string): void {
  if (hasHost()) HA_TryInvokeAction(action);
  else console.log('[FATAL] Cannot connect to Tarvelo function');
}

export function HA_TryInvokeAction(action: string): void {
  try {
    const host = find();
    if (!host) throw new Error(`${name} cannot be found`);
    host(action);
  } catch (error) {
    console.log(`[Error] - The host did not take ${action}: ${error instanceof Error ? error.message : error}`);
  }
}

/** A module's page as the host is told it. The word 'undefined' names none. */
export const getPageNumber = (page?: string): string => (page && page !== 'undefined' ? page : 'Page0');

const send = (action: string) => () => HA_ParseAction(action);
const open = (module: string) => (page?: string) => HA_ParseAction(`${module}|${getPageNumber(page)}`);

export const HA_Start = send('START');
export const HA_Close = send('CLOSE');
export const HA_ReadOn = send('READON');
export const HA_ReadOff = send('READOFF');
export const HA_Info = send('INFO');
export const HA_CloseInfo = send('CLOSEINFO');
export const HA_Back = send('BACK');
export const HA_Outside = send('OUTSIDE');
export const HA_OpenUrl = send('OPENURL');
export const HA_ModuleTitle = send('MODULETITLE|Page0');
export const HA_ModuleStory1a = open('MODULESTORY1A');
export const HA_ModuleStory1b = open('MODULESTORY1B');
export const HA_ModuleStory1c = open('MODULESTORY1C');
export const HA_ModuleStory1d = open('MODULESTORY1D');
export const HA_ModuleStory1e = open('MODULESTORY1E');
export const HA_ModuleStory1f = open('MODULESTORY1F');
// a chapter by its number: it begins with its first module
export const HA_ModuleStory2a = send('MODULESTORY2|Page0');
export const HA_ModuleStory3a = send('MODULESTORY3|Page0');
export const HA_ModuleStory4a = send('MODULESTORY4|Page0');

/** Where the child is goes out even when nobody has been seen to listen. */
export const HA_SetPageNumber = (page: number | string): void => HA_TryInvokeAction(`PAGENUMBER|${page}`);
export const HA_SetGameNumber = (game: number | string): void => HA_TryInvokeAction(`GAMENUMBER|${game}`);

/** A place to listen in while looking for a fault. */
export function HA_Debug(_message?: unknown): void {}
