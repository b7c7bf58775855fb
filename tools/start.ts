/** Serves the book, opens it in the browser, and builds it again whenever its sources change. */
import { fork, spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { platform } from 'node:process';
import { serve } from './serve.ts';

const { address } = await serve();
console.log(`Hello, Pelko! The book is open at ${address}`);

const screen = platform === 'darwin' || platform === 'win32' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
const [command, ...words] = { darwin: ['open'], win32: ['cmd', '/c', 'start'] }[platform as string] ?? ['xdg-open'];
if (screen) spawn(command!, [...words, address], { stdio: 'ignore' }).on('error', () => {});

let soon: NodeJS.Timeout;
watch('src', { recursive: true }, () => {
  clearTimeout(soon);
  soon = setTimeout(() => fork('tools/build.ts'), 200);
});
