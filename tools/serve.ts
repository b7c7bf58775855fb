/** Serves dist/ to this machine alone, on the first free port from 8000 on. */
import { context } from 'esbuild';

export async function serve(): Promise<{ address: string; close: () => Promise<void> }> {
  const server = await context({});
  const { port } = await server.serve({ servedir: 'dist', host: '127.0.0.1' });
  return { address: `http://127.0.0.1:${port}/`, close: () => server.dispose() };
}
