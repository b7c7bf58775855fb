/** An image file of the page, and the same in double size, for dense screens. */
export interface ImageFile { file: string; double: string }

/** Those that have come, by name. */
export const loaded = new Map<string, HTMLImageElement>();

/** Loads it, in double size for a dense screen. It is seen as soon as it has come. */
export const loadImage = ({ file, double }: ImageFile) => new Promise<void>((done) => {
  const picture = new Image();
  picture.onload = () => { loaded.set(file, picture); done(); };
  picture.onerror = () => { console.warn(`images/${file} is missing`); done(); };
  picture.srcset = `images/${file} 1x, images/${double} 2x`;
  picture.src = `images/${file}`; // for web views that don't know the other
});
