/** What stands in a page's own script. */
import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { script } from '../tools/scripts.ts';

test('a script may only use what the shared one offers', async () => {
  // The two lines try both ways round the shared script: importing a file behind it, and asking
  // its index for a name that it does not export.
  await assert.rejects(script("import { matrix } from './stage/matrix.ts'; matrix();"), /matrix/);
  await assert.rejects(script("import * as stage from './stage/index.ts'; stage.matrix();"), /matrix/);
});

test('what a page does not show drops out of its script, but whatever a scene does stays', async (t) => {
  const folder = mkdtempSync(join(tmpdir(), 'pelko-'));
  t.after(() => rmSync(folder, { recursive: true }));
  mkdirSync(join(folder, 'pages'));
  // The five colours tell what is left. The first three belong to figures that the scene does not
  // use; the last stands in one branch of a scene's script, which must stay although nothing here
  // says whether it will run.
  writeFileSync(join(folder, 'pages/figures.ts'), `
    import { clip, drawing } from '../stage/index.ts';
    const line = (color: string) => [color, [1, 2].map((x) => 'M' + x).join('')];
    const figures = [drawing(() => [line('#111111')]), drawing(() => [line('#222222')])];
    export const unseen = clip({ rows: [{ part: figures[0] }, ...[line('#333333')]] }), half = figures[1].rows;
    export const scene = clip({ rows: [line('#444444')], scripts: { 0: (me) => { me.wash ? me.stop() : me.play('#555555'); } } });`);
  // JSON.stringify escapes the path, so that backslashes in it survive inside the import.
  const text = await script(`import { scene } from ${JSON.stringify(join(folder, 'pages/figures.ts'))}; console.log(scene);`);
  assert.deepEqual(text.match(/#\d+/g), ['#444444', '#555555']);
});
