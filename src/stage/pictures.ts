/** The page's image files, by name. */
import type { Clip } from './clip.ts';

export const loaded = new Map<string, HTMLImageElement>();

export const image = (file: string): HTMLImageElement | undefined => loaded.get(file);

export const loadImage = (file: string): Promise<void> => new Promise((ready, missing) => {
  const picture = new Image();
  picture.onload = () => { loaded.set(file, picture); ready(); };
  picture.onerror = missing;
  picture.src = `images/${file}`;
});

/** The files of all pictures in a library, each once. */
export const picturesOf = (library: Readonly<Record<string, Clip>>) => [...new Set(Object.values(library).flatMap(({ file }) => file ?? []))];
