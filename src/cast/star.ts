/** The star on Pelko's suit. It flies on the school's flag, too. */
import { type Point, shape } from './kit.ts';

/** Soft, about (0, 0), 28 wide. */
export const star = () => shape(Array.from({ length: 10 }, (_, i): Point => {
  const angle = (i * Math.PI) / 5, radius = i % 2 ? 8.2 : 14.6;
  return [radius * Math.sin(angle), -radius * Math.cos(angle), i % 2 ? 0 : 3.2];
}));
