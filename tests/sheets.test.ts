/**
 * Every page opens straight from its file, as the app takes it, and looks as it did. `sheets/` keeps a few small pictures of
 * each, taken while a child reads it; those of a new page are made here, to be committed with it. When a page was meant to
 * change, `npm run sheets` takes its new pictures over.
 */
import assert from 'node:assert/strict';
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { after, type TestContext, test } from 'node:test';
import sharp from 'sharp';
import { book } from '../src/book.ts';
import { isKept, takesOver } from './keepsake.ts';
import { browser, glance, photograph } from './photograph.ts';

const window = [256, 192] as const, phone = 416; // a small picture, and one as wide as phones are
const blur = 2, strong = 25, few = 10; // browsers draw edges differently: a difference counts where it outlasts a blur

after(() => browser.close());

/** Old, new and the difference, one below the other; nothing where they look the same. */
async function compare(...sheets: [old: string, now: Buffer]): Promise<Buffer | undefined> {
  const heights = await Promise.all(sheets.map(async (sheet) => (await sharp(sheet).metadata()).height)), height = Math.max(...heights);
  const [old, now] = await Promise.all(sheets.map((sheet, i) => sharp(sheet).extend({ bottom: height - heights[i]! }).removeAlpha().png().toBuffer()));
  const [before, after] = await Promise.all([old, now].map((sheet) => sharp(sheet).blur(blur).png().toBuffer()));
  const between = await sharp(before).composite([{ input: after!, blend: 'difference' }]).removeAlpha().png().toBuffer();
  const difference = await sharp(between).threshold(strong, { greyscale: false }).png().toBuffer(), { channels } = await sharp(difference).stats();
  if (channels.every(({ sum }) => sum < few * 255)) return undefined;
  return sharp([old!, now!, difference], { join: { across: 1 } }).png().toBuffer();
}

async function hold(t: TestContext, name: string, now: Buffer, palette = true): Promise<void> {
  const file = `tests/sheets/${name}`, kept = isKept(file), difference = kept && await compare(file, now);
  if (!kept || (difference && takesOver)) {
    await sharp(now).png({ palette, effort: 10 }).toFile(file);
    t.diagnostic(`${file} is new: look at it, and commit it with the page`);
  } else if (difference) {
    mkdirSync('dist/changed', { recursive: true }); // until the next build
    writeFileSync(`dist/changed/${name}`, difference);
    assert.fail(`Old, new and the difference: dist/changed/${name}. If it is meant: npm run sheets`);
  }
}

const built = book.filter(({ folder, module }) => existsSync(`dist/Content/${folder}/${module}.html`));
const all = built.flatMap((page) => Array.from({ length: page.pages }, (_, number) => ({ page, number, name: `${page.module}-${number}` })));

test('every page opens from its file and looks as it did', { concurrency: 4 }, async (t) => {
  assert.ok(all.length, 'nothing is built yet: npm run build');
  await Promise.all(all.map(({ page, number, name }) =>
    t.test(`${page.module}, page ${number}`, async (t) => hold(t, `${name}.png`, await photograph(page, number, ...window, [phone])))));
});

test('on an upright screen, every page begins as it did', async (t) => {
  const upright: Buffer[] = [], next = [...all.entries()];
  const look = async () => { for (let one = next.shift(); one; one = next.shift()) upright[one[0]] = await glance(one[1].page, one[1].number, 72, 128); };
  await Promise.all(Array.from({ length: 4 }, look));
  await hold(t, 'upright.png', await sharp(upright, { join: { across: 13 } }).png().toBuffer(), false); // all the colours of the book
});

test('every picture is there for dense screens, too, twice as fine', async () => {
  const files = readdirSync('dist/Content', { recursive: true, encoding: 'utf8' });
  const widthOf = async (file: string) => (await sharp(`dist/Content/${file}`).metadata()).width;
  for (const file of files.filter((name) => /^[^@]+\.(png|jpg)$/.test(name))) {
    const double = files.find((name) => name.startsWith(file.replace(/\.\w+$/, '@2x.')));
    assert.equal(double && await widthOf(double), 2 * (await widthOf(file)), file);
  }
});
