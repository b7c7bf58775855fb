/** Outlines on their way to a page: each point as its step from the one before. So a letter is the same text wherever it stands, and packs small. */
const point = /(-?[\d.]+) (-?[\d.]+)/g;

export function pack(outlines: string): string {
  let x = 0, y = 0;
  return outlines.replace(point, (_, u, v) => {
    const [fromX, fromY] = [x, y];
    [x, y] = [Math.round(u * 100), Math.round(v * 100)];
    return `${x - fromX} ${y - fromY}`;
  });
}

export function unpack(packed: string): string {
  let x = 0, y = 0;
  return packed.replace(point, (_, dx, dy) => `${(x += Number(dx)) / 100} ${(y += Number(dy)) / 100}`);
}
