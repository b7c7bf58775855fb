/** Runs every test, in Node and in a real browser. */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from './browser.ts';

const files = readdirSync('tests', { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.test.ts'));
/**
 * Node's own flags for this process are handed on, so the tests run under the same ones.
 */
const node = [...process.execArgv, '--test', ...files.map((file) => join('tests', file))];
const { status } = spawnSync(process.execPath, node, { stdio: 'inherit', env: { ...process.env, CHROMIUM: findBrowser() } });
// The status is null when a signal ended the run, which then exits with 1.
process.exit(status ?? 1);
