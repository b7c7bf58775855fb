/** The template of all page documents. */
import type { Page } from '../book.ts';
import { fine, type ImageFile, plain } from '../stage/index.ts';

/** With the colours along its upper and lower edge. */
interface Edged extends ImageFile { top: string; bottom: string }

const dim = 'html, body { background-color: rgba(0, 0, 0, 0.2); }';
const head = (title: string, styles: readonly string[]) => `<!DOCTYPE html>
<html lang="en-GB">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, viewport-fit=auto">
<title>${title}</title>
<style>
html, body { margin: 0; height: 100%; overflow: hidden; touch-action: none; }
${styles.join('\n')}
</style>`;

const places = { title: 'inset: 0; margin: auto', story: 'inset: 0; margin: auto', menu: 'top: 0; left: 0', panel: 'top: 0; left: 0; right: 0; margin: 0 auto' };

/**
 * Behind the stage: as wide as the window; in a narrow window exactly under the stage, with the picture's own colours above and below.
 * Only there are the outermost rows of a stretched picture seen: they may be painted for those colours alone. Where a picture keeps its
 * shape and the window is wider, the same one goes on at its sides, stretched.
 */
function behind({ stage: [width, height], keepsShape, repeats }: Page, backgrounds: readonly Edged[]): string[] {
  if (!backgrounds.length) return [];
  const wide = keepsShape ? 'auto' : '100%', high = keepsShape ? '100%' : '100.3%', narrow = `${wide} ${(height / width) * 100}vw`;
  return [
    `[data-background] { background: center ${repeats ? 'repeat-x' : 'no-repeat'}; background-size: ${wide} ${high}, 100% 100%; }`,
    ...backgrounds.flatMap(({ file, double, top, bottom }) => {
      const show = (image: string) => `[data-background="${file}"] { background-image: ${`url("images/${image}"), `.repeat(2)}linear-gradient(${top} 50%, ${bottom} 50%); }`;
      return [show(file), `@media ${fine} { ${show(double)} }`];
    }),
    `@media (max-aspect-ratio: ${width - 1} / ${height}) { [data-background] { background-size: ${narrow}, ${narrow}, 100% 100%; } }`,
  ];
}

const preload = ({ file, double }: ImageFile) => [[file, plain], [double, fine]]
  .map(([image, where]) => `<link rel="preload" as="image" href="images/${image}" media="${where}">`).join('\n');

/** `pictures` are all that it shows: they come while the scripts are read. */
export function pageDocument(page: Page, pictures: readonly Edged[]): string {
  const [first] = page.backgrounds, styles = [
    ...(page.kind === 'story' ? [] : [dim]),
    ...behind(page, pictures.filter(({ file }) => page.backgrounds.includes(file))),
    `#animation_container { position: absolute; ${places[page.kind]}; }`,
    '#canvas { position: absolute; display: block; -webkit-tap-highlight-color: transparent; -webkit-user-select: none; user-select: none; }',
    '#dom_overlay_container { position: absolute; top: 0; left: 0; display: block; overflow: hidden; pointer-events: none; }',
  ];
  return `${head(page.module, styles)}
${pictures.map(preload).join('\n')}
<script src="../libs/tarvelo-bridge.js"></script>
<script src="${page.module}.js"></script>
</head>
<body${first ? ` data-background="${first}"` : ''}>
<div id="animation_container"><canvas id="canvas"></canvas><div id="dom_overlay_container"></div></div>
<script>init()</script>
</body>
</html>
`;
}

/** The frame in which a host can show one page after the other. */
export const startDocument = (): string => `${head('Hello, Pelko!', [dim, '#frame { display: block; width: 100%; height: 100%; border: 0; }'])}
<script src="libs/tarvelo-bridge.js"></script>
</head>
<body>
<iframe id="frame" src="ModuleTitle/ModuleTitle.html" scrolling="no"></iframe>
</body>
</html>
`;
