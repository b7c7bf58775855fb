/**
 * The book is made of clips. A clip is a list of rows from back to front; a row is a painted outline, or
 * another clip with its place. Figures and scenes are written alike, but a scene's row also says when.
 * All of it is plain data: `actor.ts` plays it.
 */
import type { Actor } from './actor.ts';

export type Pair = readonly [x: number, y: number];
export type Box = readonly [x: number, y: number, width: number, height: number];
/** A frame (12) or a stretch of frames, both ends included ('134-157'). */
export type When = number | `${number}-${number}`;

type Stops = readonly (readonly [at: number, color: string])[];
/** A colour, or a gradient: along a line, or from a centre to a rim. */
export type Fill =
  | string
  | { line: readonly [x: number, y: number, toX: number, toY: number]; stops: Stops }
  | { ring: readonly [x: number, y: number, radius: number]; stops: Stops };
/** An outline filled; with a width, drawn as a round line. Write it with capital M, L, C, Q and Z: how far it reaches is read off their numbers. Lettering comes in steps, after the corners of its box. */
export type Paint = readonly [fill: Fill, outline: string, width?: number];

export interface Place {
  x: number;
  y: number;
  pin: Pair; // the part's own point that lies on x, y: it grows, turns and leans about it
  scale: number | Pair;
  turn: number; // in degrees, clockwise
  skew: Pair; // two angles; [0, 180] shows it mirrored
  alpha: number;
  frame: number | 'runs'; // held on this frame of its own; 'runs' lets it go on by itself
}
/** What a move does not mention stays as it is. 'in' sets out slowly, 'out' arrives slowly, numbers from -1 to 1 lie between. */
export type Move = Partial<Place> & { ease?: 'in' | 'out' | number };

/** Every colour mixed with this one: 0.3 = three parts in ten, 1 = painted flat. */
export type Tint = readonly [color: string, amount: number];
/** Measured in the units of the clip that holds the row. */
export type Shadow = readonly [color: string, dx: number, dy: number, blur: number];

/** A row that brings another clip: with its place, and in a scene with its time. */
export interface Cue extends Partial<Place> {
  part: Clip;
  name?: string; // for scripts to find it; rows of one name are one actor
  on?: When | readonly When[]; // when it is on stage: always, where nothing is said
  moves?: Readonly<Record<When, Move>>; // '134-138' sets out at 134 and is there at 138; 206 is there at once
  once?: true; // stays on its last frame instead of starting over
  still?: true; // nothing inside it moves
  sheer?: true; // its insides show through while it fades
  blends?: 'slowly' | 'at once'; // into what fades out beneath it: what both show stays solid. At once it hides whoever goes: nobody has two faces
  inside?: string; // seen only within this outline, in the units of the clip that holds the row
  tint?: Tint;
  shadow?: Shadow;
}
/** An image file of the page, in its own size. */
export interface Picture { picture: string; size: Pair }
export type Row = Paint | Cue | Picture;

export interface Clip {
  frames: number;
  space?: Box; // the box that it is said to fill; whatever stands out of it is seen all the same
  labels: Readonly<Record<string, number>>;
  rows: () => readonly Row[];
  scripts: Readonly<Record<number, (scene: Actor) => void>>; // run on arriving at a frame
}

/** A clip with a timeline. */
export const clip = ({ rows, ...rest }: Partial<Omit<Clip, 'rows'>> & { rows: readonly Row[] }): Clip =>
  ({ frames: 1, labels: {}, scripts: {}, ...rest, rows: () => rows });

/** A still drawing, made for its space. Its outlines are computed when it is first shown. */
export function drawing(space: Box, rows: () => readonly Row[]): Clip {
  let drawn: readonly Row[] | undefined;
  return { frames: 1, space, labels: {}, scripts: {}, rows: () => (drawn ??= rows()) };
}

/** A clip that shows an image file of the page, such as 'stars.png'. */
export const picture = (file: string, width: number, height: number): Clip =>
  drawing([0, 0, width, height], () => [{ picture: file, size: [width, height] }]);

/** A clip that holds nothing but another one, moved to x, y. Many drawings come like this: scenes show the holder, and move it. */
export const mounted = (part: Clip, x = 0, y = 0): Clip => {
  const [left, top, width, height] = part.space!, tenth = (value: number) => Math.round(value * 10) / 10;
  return clip({ space: [tenth(left + x), tenth(top + y), width, height], rows: [{ part, x, y }] });
};

/** The same without moving it: the part lies where it was drawn, held by its own point x, y. */
export const inPlace = (part: Clip, x: number, y: number, space = part.space!): Clip => clip({ space, rows: [{ part, x, y, pin: [x, y] }] });

/** The rows of a flip book: each page stays until the next one's frame. */
export function flipBook(frames: number, book: Readonly<Record<number, readonly Row[]>>): Cue[] {
  const starts = Object.keys(book).map(Number);
  return starts.flatMap((start, i) => {
    const on: When = `${start}-${(starts[i + 1] ?? frames) - 1}`;
    return book[start]!.map((row): Cue => ('part' in row ? { ...row, on } : { part: clip({ rows: [row] }), on }));
  });
}
