/** The page's image files, by name. */
export const loaded = new Map<string, HTMLImageElement>();

/** Beside title.png lies title@2x.png, the same in double size. */
export const doubled = (file: string): string => file.replace(/\.\w+$/, '@2x$&');

const files = new Map<string, Promise<void>>();

/** Loads a file once, in double size for a dense screen. It is seen as soon as it has come. */
export function loadImage(file: string): Promise<void> {
  const known = files.get(file);
  if (known) return known;
  const picture = new Image();
  const loading = new Promise<void>((done) => {
    picture.onload = () => { loaded.set(file, picture); done(); };
    picture.onerror = () => { console.warn(`images/${file} is missing`); done(); };
  });
  picture.srcset = `images/${file} 1x, images/${doubled(file)} 2x`;
  picture.src = `images/${file}`; // for web views that don't know the other
  files.set(file, loading);
  return loading;
}
