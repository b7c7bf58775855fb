/** An image file of the page, and the same in double size. */
export interface ImageFile { file: string; double: string }

/** Which screens get the double size, dense and large ones, and which don't: in the words of style sheets. It's not the window that decides: it may grow. */
export const fine = '(-webkit-min-device-pixel-ratio: 1.05), (min-device-height: 901px)';
export const plain = '(-webkit-max-device-pixel-ratio: 1.04) and (max-device-height: 900px)';

/** Those that have come, by name. */
export const loaded = new Map<string, HTMLImageElement>();

/** It is seen as soon as it has come. */
export const loadImage = ({ file, double }: ImageFile) => new Promise<void>((done) => {
  const picture = new Image();
  picture.onload = () => { loaded.set(file, picture); done(); };
  picture.onerror = () => { console.warn(`images/${file} is missing`); done(); };
  picture.src = `images/${matchMedia(fine).matches ? double : file}`;
});
