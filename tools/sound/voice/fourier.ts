/** Fourier transform in place, for lengths that are powers of two. `way` -1 forward, 1 back (unscaled). */
export function fourier(re: Float64Array, im: Float64Array, way: 1 | -1 = -1) {
  const n = re.length, { cos, sin } = circle(n);
  // j runs through i's bits in mirrored order: for n = 8, i = 1 meets j = 4 and i = 3 meets j = 6.
  // Swapping only when i < j keeps a pair from being swapped back.
  for (let i = 1, j = 0; i < n; i++) {
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) {
      [re[i], re[j]] = [re[j]!, re[i]!];
      [im[i], im[j]] = [im[j]!, im[i]!];
    }
  }
  // Neighbouring transforms of half the size merge in place until one spans all n values; step
  // strides the table that all sizes share.
  for (let size = 2; size <= n; size <<= 1) {
    const half = size >> 1, step = n / size;
    for (let start = 0; start < n; start += size) {
      for (let k = 0, turn = 0; k < half; k++, turn += step) {
        const a = start + k, b = a + half, c = cos[turn]!, s = way * sin[turn]!;
        const x = re[b]! * c - im[b]! * s, y = re[b]! * s + im[b]! * c;
        re[b] = re[a]! - x;
        im[b] = im[a]! - y;
        re[a]! += x;
        im[a]! += y;
      }
    }
  }
}

const circles = new Map<number, { cos: Float64Array; sin: Float64Array }>();
function circle(n: number) {
  const turn = (f: (angle: number) => number) => Float64Array.from({ length: n / 2 }, (_, k) => f((2 * Math.PI * k) / n));
  // Half a turn is enough, since turn stays below n / 2.
  if (!circles.has(n)) circles.set(n, { cos: turn(Math.cos), sin: turn(Math.sin) });
  return circles.get(n)!;
}
