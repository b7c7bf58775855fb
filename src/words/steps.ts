/**
 * An outline on its way to a page: each contour as steps from where it begins. So a letter is the same text wherever it stands,
 * and packs small. Before them stand the corners of their box: so nobody has to add the steps up to know how far they reach.
 */
export function inSteps(outline: string): string {
  const xs: number[] = [], ys: number[] = [];
  let x = 0, y = 0; // in hundredths: steps from whole numbers add up exactly
  const steps = outline.replace(/([A-Z])([^A-Z]*)/g, (_, command: string, points: string) => {
    const [fromX, fromY] = [x, y];
    const moved = points.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, u, v) => {
      xs.push(x = Math.round(u * 100));
      ys.push(y = Math.round(v * 100));
      return `${(x - fromX) / 100} ${(y - fromY) / 100}`;
    });
    return command === 'M' ? command + points : command.toLowerCase() + moved;
  });
  const [left, right] = ends(xs), [top, bottom] = ends(ys);
  return `M${left} ${top}M${right} ${top}M${left} ${bottom}M${right} ${bottom}${steps}`;
}
const ends = (values: readonly number[]) => [Math.min(...values) / 100, Math.max(...values) / 100] as const;
