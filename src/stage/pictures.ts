/** The page's image files, by name. */
const loaded = new Map<string, HTMLImageElement>();

export const image = (file: string): HTMLImageElement | undefined => loaded.get(file);

export const loadImage = (file: string): Promise<void> => new Promise((ready, missing) => {
  const picture = new Image();
  picture.onload = () => { loaded.set(file, picture); ready(); };
  picture.onerror = missing;
  picture.src = `images/${file}`;
});
