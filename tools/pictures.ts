/** The page pictures: PNG and JPEG files made of SVG text, in their own size and, for dense and large screens, in double size. */
import { readFileSync } from 'node:fs';
import { once } from './once.ts';

const painting = 'tools/painting.ts';

/** The picture that a page calls by that name, such as title.png; or its double. */
export async function picture(folder: string, file: string, double?: string): Promise<Buffer> {
  const { default: svg } = (await import(`../src/pages/${folder}/pictures/${file}.ts`)) as { default: string }, name = double ?? file;
  return once([readFileSync(painting), name, svg], async () => (await import('./painting.ts')).paint(svg, name.endsWith('.jpg'), double ? 2 : 1));
}

/** What its page has to know: the colours of its upper and lower edge, and its double. Where nothing shines through, that is a JPEG: it weighs half as much, or less. */
export async function about(folder: string, file: string) {
  const data = await picture(folder, file), found = await once([readFileSync(painting), 'measured', data], async () => (await import('./painting.ts')).measure(data));
  const { isOpaque, ...edges } = JSON.parse(String(found)) as { isOpaque: boolean; top: string; bottom: string };
  return { file, double: file.replace(/\.\w+$/, isOpaque ? '@2x.jpg' : '@2x.png'), ...edges };
}
