/** The page's image files, by name. */
const loaded = new Map<string, HTMLImageElement>();

export const image = (file: string): HTMLImageElement | undefined => loaded.get(file);

export async function loadImage(file: string): Promise<void> {
  const picture = Object.assign(new Image(), { src: `images/${file}` });
  await picture.decode();
  loaded.set(file, picture);
}
