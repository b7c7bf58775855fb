/** Turns SVG text into PNG and JPEG files. */
import type { Sharp } from 'sharp';

const { default: sharp } = await import('sharp'); // only where something is painted anew: it takes its time to load

export const paint = (svg: string, photo: boolean, density: number): Promise<Buffer> => (photo ? jpeg : png)(sharp(Buffer.from(svg), { density: 72 * density }));

const jpeg = (drawn: Sharp) => drawn.flatten().jpeg({ quality: 88, chromaSubsampling: '4:4:4', mozjpeg: true }).toBuffer();

/** Flat colours fit into a palette, at half the size. Gradients would show bands: a palette changes most of their pixels. */
async function png(drawn: Sharp): Promise<Buffer> {
  const { data, info } = await drawn.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const small = await sharp(data, { raw: info }).png({ palette: true }).toBuffer();
  const flat = changed(data, await sharp(small).ensureAlpha().raw().toBuffer()) < 0.2;
  if (flat) return small;
  const full = sharp(data, { raw: info }), { isOpaque } = await full.stats();
  return (isOpaque ? full.removeAlpha() : full).png({ compressionLevel: 9, adaptiveFiltering: isOpaque }).toBuffer(); // a sky packs better with a filter for each row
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

/** The colours of a picture's upper and lower edge, and whether nothing shines through it. */
export async function measure(picture: Buffer): Promise<string> {
  const { width, height } = await sharp(picture).metadata(), { isOpaque } = await sharp(picture).stats();
  const color = async (top: number) => {
    const row = await sharp(picture).extract({ left: 0, top, width, height: 1 }).toBuffer();
    return `#${(await sharp(row).resize(1, 1, { fit: 'fill' }).removeAlpha().raw().toBuffer()).toString('hex')}`;
  };
  return JSON.stringify({ top: await color(0), bottom: await color(height - 1), isOpaque });
}
