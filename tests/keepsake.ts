/** What the tests keep of a page, to notice when it changes. `npm run sheets` takes over how it is now; a build server makes nothing anew. */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';

export const takesOver = process.argv.includes('new');

export function isKept(file: string): boolean {
  const kept = existsSync(file);
  assert.ok(kept || !process.env.CI, `${file} is missing: npm run sheets, look at it, and commit it`);
  return kept;
}
