/** Letters that can't keep still: each leans and hops in its own way, and the whole line is bent like a rainbow. */
import { letters } from '../../words/lettering.ts';

const row = (text: string, size: number) => letters('title', text, 0, 0, { size, spacing: size * 0.035 });
const steps = [[-5, 0], [3, -0.04], [-2, 0.02], [5, -0.02], [-4, 0.03], [2, -0.03]] as const; // how it leans, how far it drops, in its own height
const bend = 2200; // the rainbow's radius

/** A line about its middle, as SVG. */
export function dancing(text: string, x: number, y: number, size: number): string {
  const line = row(text, size), middle = line.at(-1)!.right / 2;
  return line.map(({ outline, left, right }, i) => {
    const foot = (left + right) / 2, away = foot - middle, [lean, drop] = steps[i % steps.length]!;
    const place = `translate(${x + away} ${y + drop * size + away ** 2 / bend / 2}) rotate(${lean + (away / bend) * (180 / Math.PI)})`;
    return `<path transform="${place} translate(${-foot} 0)" d="${outline}"/>`;
  }).join('');
}

/** How large a line is when it is so wide. */
export const sizeFor = (text: string, width: number): number => (100 * width) / row(text, 100).at(-1)!.right;
