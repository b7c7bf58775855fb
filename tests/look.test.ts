/** The contact sheets that whoever draws looks at. */
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { test } from 'node:test';
import sharp from 'sharp';

test('a sheet is as large as a screen shows it, whatever is on it', async () => {
  for (const wish of ['cast/pelko/feelings calm,sorry,furious', 'ModuleStory1a 1 100-340/4', 'ModuleStory1a 0,1 0,20']) {
    // The tool prints the path of its sheet; trim takes off the line end, which would spoil the
    // file name.
    const sheet = sharp(execFileSync('node', ['tools/look.js', ...wish.split(' ')], { encoding: 'utf8' }).trim());
    const { width, height } = await sheet.metadata(), { channels } = await sheet.stats();
    assert.ok(Math.max(width, height) <= 1500 && Math.min(width, height) > 900, `${wish}: ${width} × ${height}`);
    // Only the three colours count, not a fourth channel. On a sheet of one colour each would
    // deviate by 0.
    assert.ok(channels.slice(0, 3).every(({ stdev }) => stdev > 5), `${wish}: an empty sheet`);
  }
});
