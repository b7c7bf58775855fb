/** The browser that tests and contact sheets use: an installed Chromium, Chrome or Edge. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const { env } = process;
const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];
/**
 * The order is the preference: the variable CHROMIUM wins, then the folders of PATH, then the
 * usual places on macOS and Windows.
 */
const places = () => [
  env.CHROMIUM ?? '',
  ...(env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name))),
  ...['Google Chrome', 'Chromium', 'Microsoft Edge'].map((app) => `/Applications/${app}.app/Contents/MacOS/${app}`),
  ...[env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA].flatMap((folder = '') =>
    ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'].map((file) => join(folder, file))),
];

/** Where the browser is. Where there is none, Debian's is installed if that is allowed. */
export function findBrowser(): string {
  // A function and not a value, because the search has to run again after an installation.
  const found = () => places().find((place) => existsSync(place));
  // Installing needs root. On Windows getuid does not exist, hence the optional call.
  if (!found() && existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    console.log('No browser here: installing Chromium.');
    const install = 'apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -qq -y chromium';
    // Its outcome is not looked at: whether the browser can be found afterwards decides. Only
    // error output is passed on.
    spawnSync(install, { shell: true, stdio: ['ignore', 'ignore', 'inherit'] });
  }
  const browser = found();
  if (browser) return browser;
  console.error('Install Chromium or Chrome, or name yours in the variable CHROMIUM.');
  process.exit(1);
}

/**
 * The flag lets pages play sound before anybody has tapped, which Chromium otherwise holds back.
 */
export const openBrowser = (): Promise<Browser> =>
  chromium.launch({ executablePath: findBrowser(), args: ['--autoplay-policy=no-user-gesture-required'] });
