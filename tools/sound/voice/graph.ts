/** Cuts a part out of a neural network's file (ONNX), so that it can be stopped halfway and told something else. */

interface Field { number: number; value: Uint8Array; whole: Uint8Array }

/** The fields of one message, as they stand in the file; those that hold no bytes have an empty value. */
function* fields(message: Uint8Array): Generator<Field> {
  let at = 0;
  const count = () => {
    let value = 0, worth = 1;
    for (; message[at]! & 128; at++, worth *= 128) value += (message[at]! & 127) * worth;
    return value + message[at++]! * worth;
  };
  while (at < message.length) {
    const from = at, key = count(), kind = key % 8;
    let start = at;
    if (kind === 0) count();
    else if (kind === 2) {
      const length = count();
      start = at;
      at += length;
    } else at += kind === 1 ? 8 : 4;
    yield { number: (key - kind) / 8, value: message.subarray(kind === 2 ? start : at, at), whole: message.subarray(from, at) };
  }
}
const all = (message: Uint8Array, wanted: number) => [...fields(message)].filter(({ number }) => number === wanted).map(({ value }) => value);
const text = (bytes: Uint8Array) => Buffer.from(bytes).toString();

const size = (value: number): number[] => (value < 128 ? [value] : [(value % 128) + 128, ...size(Math.floor(value / 128))]);
const field = (number: number, ...content: (Uint8Array | string)[]) => {
  const bytes = Buffer.concat(content.map((part) => Buffer.from(part)));
  return Buffer.concat([Buffer.from([...size(number * 8 + 2), ...size(bytes.length)]), bytes]);
};

const types = { float32: 1, int64: 7 };
export type Inputs = Record<string, keyof typeof types>;

/** What leads from some of its values to others. */
export function cut(network: Uint8Array, from: Inputs, to: readonly string[]): Uint8Array {
  const parts = [...fields(all(network, 7)[0]!)];
  const steps = parts.filter(({ number }) => number === 1).map(({ value, whole }) => ({ whole, takes: all(value, 1).map(text), gives: all(value, 2).map(text) }));
  const giver = new Map(steps.flatMap((step) => step.gives.map((name) => [name, step] as const)));
  const wanted = new Set(to), kept = new Set<(typeof steps)[number]>();
  for (const name of wanted) { // grows as it goes
    const step = name in from ? undefined : giver.get(name);
    if (step) kept.add(step);
    for (const taken of step?.takes ?? []) wanted.add(taken);
  }
  return Buffer.concat([
    ...[...fields(network)].filter(({ number }) => number !== 7).map(({ whole }) => whole),
    field(7,
      ...steps.filter((step) => kept.has(step)).map(({ whole }) => whole),
      field(2, 'part'),
      ...parts.filter(({ number, value }) => number === 5 && wanted.has(text(all(value, 8)[0]!))).map(({ whole }) => whole),
      ...Object.entries(from).map(([name, type]) => field(11, field(1, name), field(2, field(1, Uint8Array.of(8, types[type]))))),
      ...to.map((name) => field(12, field(1, name)))),
  ]);
}
