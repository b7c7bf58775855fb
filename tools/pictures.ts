/** Pictures are SVG text; here they become PNG and JPEG files of the same size. */
import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp from 'sharp';
import { once } from './once.ts';

type Data = string | Buffer;

/** The picture that a source such as title.png.ts or title.png.svg stands for. */
export async function picture(source: string): Promise<Buffer> {
  const svg: string = source.endsWith('.ts') ? (await import(pathToFileURL(resolve(source)).href)).default : await readFile(source, 'utf8');
  return once(svg, source.includes('.jpg.') ? jpeg : png);
}

const jpeg = (svg: Data) => sharp(Buffer.from(svg)).flatten().jpeg({ quality: 88, chromaSubsampling: '4:4:4', mozjpeg: true }).toBuffer();

/** Flat colours fit into a palette, at half the size. Gradients would show bands: a palette changes most of their pixels. */
async function png(svg: Data): Promise<Buffer> {
  const { data, info } = await sharp(Buffer.from(svg)).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const small = await sharp(data, { raw: info }).png({ palette: true }).toBuffer();
  const flat = changed(data, await sharp(small).ensureAlpha().raw().toBuffer()) < 0.2;
  return flat ? small : sharp(data, { raw: info }).png({ compressionLevel: 9 }).toBuffer();
}

/** How many of the pixels that are seen at all have another colour now, from 0 to 1. */
function changed(before: Buffer, after: Buffer): number {
  let seen = 0, other = 0;
  for (let i = 0; i < before.length; i += 4) {
    if (before[i + 3]) seen++;
    if (before[i + 3] && before.readUInt32LE(i) !== after.readUInt32LE(i)) other++;
  }
  return other / seen;
}

/** The colours of a picture's upper and lower edge. */
export const edges = async (picture: Buffer): Promise<{ top: string; bottom: string }> => JSON.parse(String(await once(picture, measure)));

async function measure(picture: Data): Promise<Buffer> {
  const { width, height } = await sharp(picture).metadata();
  const color = async (top: number) => {
    const row = await sharp(picture).extract({ left: 0, top, width, height: 1 }).toBuffer();
    return `#${(await sharp(row).resize(1, 1, { fit: 'fill' }).removeAlpha().raw().toBuffer()).toString('hex')}`;
  };
  return Buffer.from(JSON.stringify({ top: await color(0), bottom: await color(height - 1) }));
}
