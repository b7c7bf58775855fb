/** The page pictures: PNG and JPEG files made of SVG text, in their own size and, for dense screens, in double size. */
import { readFileSync } from 'node:fs';
import { once } from './once.ts';

const painting = 'tools/painting.ts';

/** The picture that a page calls by that name, such as title.png. */
export async function picture(folder: string, file: string, density: 1 | 2 = 1): Promise<Buffer> {
  const { default: svg } = (await import(`../src/pages/${folder}/pictures/${file}.ts`)) as { default: string };
  return once([readFileSync(painting), file, String(density), svg], async () => (await import('./painting.ts')).paint(svg, file.endsWith('.jpg'), density));
}

/** The colours of a picture's upper and lower edge. */
export async function edges(picture: Buffer): Promise<{ top: string; bottom: string }> {
  return JSON.parse(String(await once([readFileSync(painting), 'edges', picture], async () => (await import('./painting.ts')).measure(picture))));
}
