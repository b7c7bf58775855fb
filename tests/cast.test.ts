/** The cast fits the places that pages have for it, and every child can make every face. */
import assert from 'node:assert/strict';
import { readdirSync } from 'node:fs';
import { test } from 'node:test';
import * as greta from '../src/cast/children/greta.ts';
import * as ken from '../src/cast/children/ken.ts';
import { feelings, type Mood, type View, views } from '../src/cast/children/looks.ts';
import * as mina from '../src/cast/children/mina.ts';
import * as omar from '../src/cast/children/omar.ts';
import { box } from '../src/cast/curves.ts';
import * as heads from '../src/cast/pelko/heads.ts';
import * as legs from '../src/cast/pelko/legs.ts';
import * as suits from '../src/cast/pelko/suits.ts';
import type { Clip, Row } from '../src/stage/index.ts';

/** What a drawing fills, if it is all outlines: no parts, no lines. */
function filled(part: Clip): string {
  const rows = part.rows();
  // One row that is a part, a picture or has an L or Q in its path is enough to give '' for the
  // whole drawing, and the test then passes it over.
  return rows.some((row) => 'part' in row || 'picture' in row || /[LQ]/.test(row[1])) ? '' : rows.map((row) => String((row as readonly unknown[])[1])).join('');
}

test('whatever is placed by its box fills it', async () => {
  const roomy = ['badge', 'foldedSleeve', 'hunchedSuit', 'rightLeg', 'omar.nearLeg', 'saxophone']; // their boxes are larger than what is seen
  // The child's name goes in front so that an exception holds for one child only: 'omar.nearLeg'
  // may be roomy while another child's nearLeg is still measured.
  const clothes = Object.entries({ omar, ken, greta, mina }).flatMap(([who, child]) => Object.entries(child)
    .filter(([name]) => /^(body|cap|flap|eye|farEye|.*Leg)$/.test(name)).map(([name, part]) => [`${who}.${name}`, part] as const));
  const things = await Promise.all(readdirSync('src/cast/things').map((file) => import(`../src/cast/things/${file}`)));
  for (const [name, part] of [...clothes, ...[heads, suits, legs, ...things].flatMap((room) => Object.entries(room))] as [string, Partial<Clip>][]) {
    const outline = part.rows && part.space && !roomy.includes(name) ? filled(part as Clip) : '';
    if (!outline) continue;
    const drawn = box(outline);
    // Each of the box's values may be off by less than 0.15: an edge drawn at 59.9 passes for 60,
    // one at 59.8 does not.
    assert.ok(drawn.every((value, i) => Math.abs(value - part.space![i]!) < 0.15), `${name} fills ${drawn}, not ${part.space}`);
  }
});

test('every child has a face for every mood, seen from everywhere', () => {
  // Goes down through all parts and keeps nothing but the paths. Colours and places are lost on
  // the way, so two moods that differ only in these count as the same face.
  const outlines = (row: Row): string[] => ('part' in row ? row.part.rows().flatMap(outlines) : 'picture' in row ? [] : [row[1]]);
  for (const [who, { head }] of Object.entries({ omar, ken, greta, mina }))
    for (const view of Object.keys(views) as View[]) {
      const faces = (Object.keys(feelings) as Mood[]).map((mood) => outlines({ part: head(view, mood) }).join(''));
      // A measure that could not be worked out would end up in the path as the text NaN.
      assert.ok(faces.every((face) => !face.includes('NaN')), `${who}, ${view}`);
      // The set drops doubles, so it is smaller than the list as soon as two moods share a face.
      assert.equal(new Set(faces).size, faces.length, `${who}, ${view}: two moods look the same`);
    }
});
