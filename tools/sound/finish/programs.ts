import { spawnSync } from 'node:child_process';

/** Runs a program on some input and gives back what it writes. */
export function run(program: string, options: string[], input?: Buffer | string) {
  const { status, error, stderr, stdout } = spawnSync(program, options, { input, maxBuffer: 1 << 30 });
  if (status !== 0) throw new Error(`${program} ${options.join(' ')}: ${error ?? stderr}`);
  return stdout;
}
