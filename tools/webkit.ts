/** WebKit, the engine of Apple's web views, through its driver (on Debian: webkit2gtk-driver and xvfb). */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as pause } from 'node:timers/promises';

const port = 20000 + (process.pid % 20000);
const size = { width: 1024, height: 806 }; // with its address bar: the page has 1024 × 768

async function call<Answer>(method: string, path: string, body?: object): Promise<Answer> {
  const answer = await fetch(`http://127.0.0.1:${port}${path}`, { method, body: body && JSON.stringify(body) });
  const { value } = (await answer.json()) as { value: Answer & Error };
  if (!answer.ok) throw new Error(value.message);
  return value;
}

/** Nothing where WebKit or a screen to show it on is not installed. */
export async function openWebKit() {
  const screen = await begin('Xvfb', ['-displayfd', '1', '-screen', '0', '1024x820x24']);
  if (!screen) return undefined;
  const display = `:${String((await once(screen.stdout!, 'data'))[0]).trim()}`;
  const driver = await begin('WebKitWebDriver', [`--port=${port}`], { DISPLAY: display, GDK_BACKEND: 'x11', WEBKIT_DISABLE_DMABUF_RENDERER: '1' });
  if (!driver) {
    screen.kill();
    return undefined;
  }
  await pause(500); // by then it listens
  const { sessionId } = await call<{ sessionId: string }>('POST', '/session', { capabilities: {} });
  const session = `/session/${sessionId}`;
  await call('POST', `${session}/window/rect`, size);
  return {
    goto: (url: string) => call('POST', `${session}/url`, { url }),
    run: <Answer>(script: string) => call<Answer>('POST', `${session}/execute/sync`, { script, args: [] }),
    async close() {
      await call('DELETE', session);
      driver.kill();
      screen.kill();
    },
  };
}

async function begin(command: string, words: string[], env = {}): Promise<ChildProcess | undefined> {
  const child = spawn(command, words, { stdio: ['ignore', 'pipe', 'ignore'], env: { ...process.env, ...env } });
  process.on('exit', () => child.kill()); // also after a fault
  return once(child, 'spawn').then(() => child, () => undefined);
}
