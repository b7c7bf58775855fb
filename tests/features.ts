/** Everything the stage can do, in cells of 100 × 100: a page to look at, and colours to hold it to. */
import { type Actor, clip, drawing, picture, type Row } from '../src/stage/index.ts';

/**
 * Runs clockwise from the top left corner. The feature 'a hole' writes its inner square the other
 * way round, so that the two windings cancel out there. square(20, 20, 60) reaches from 20 to 80:
 * a look at 50, 50 meets it, one at 10, 10 does not.
 */
const square = (x: number, y: number, size: number) => `M${x} ${y}L${x + size} ${y}L${x + size} ${y + size}L${x} ${y + size}Z`;
/**
 * Starts at its own 0, 0, so a row has to place it: with the usual size and x and y of 20 it
 * leaves a margin of 20 all round its cell.
 */
const box = (color: string, size = 60) => drawing([0, 0, size, size], () => [[color, square(0, 0, size)]]);
/** Two squares that overlap: as one picture, no seam shows where they do. */
const pair = drawing([0, 0, 60, 60], () => [['#0000FF', square(0, 0, 40)], ['#0000FF', square(20, 20, 40)]]);
/**
 * Its middle has to be #FF8800, since two features count on that: as it is, and tinted half with
 * #0000FF, which makes #804480.
 */
const dot = picture('dot.svg', 60, 60);
/**
 * Its colour tells which frame is seen: red is the first, green the second.
 */
const blinking = clip({ frames: 2, rows: [{ part: box('#FF0000'), on: 0 }, { part: box('#00FF00'), on: 1 }] });
/**
 * Holds the blinking part on red, then from frame 2 on green. The tint has no strength, but it is
 * there, so a picture of the tinted part that was kept from before would show up as red.
 */
const turning = clip({ frames: 3, rows: [{ part: blinking, frame: 0, moves: { 2: { frame: 1 } }, tint: ['#000000', 0] }] });
const wall = box('#336699');
/**
 * Both rows show the very same drawing, and only the hole changes. Placed at 20, 20, the hole goes
 * from 40–60 to 20–40 in the cell, so 30, 30 must be filled in the end and 50, 50 empty.
 */
const wandering = clip({ frames: 2, rows: [{ part: wall, on: 0, inside: square(20, 20, 20) }, { part: wall, on: 1, inside: square(0, 0, 20) }] });
/** So many outlines that it is photographed while it moves. */
const tiles = drawing([0, 0, 60, 60], () => Array.from({ length: 36 }, (_, i) => ['#336699', square((i % 6) * 10, Math.floor(i / 6) * 10, 12)]));
/**
 * The tiles are 12 wide but 10 apart, so they overlap. The solid look at 50, 50 falls on such a
 * seam; the faded one is taken at 55, 55, well inside a single tile.
 */
const restless = clip({ frames: 2, rows: [{ part: tiles, moves: { 1: { x: 2, turn: 2 } } }] });
/**
 * In its cell the line first covers 20 to 40 across, then 60 to 80. The look at 24, 50 would find
 * whatever was not wiped away.
 */
const leaving = clip({ frames: 2, rows: [{ part: drawing([0, 0, 20, 60], () => [['#336699', 'M10 10L10 50', 20]]), moves: { 1: { x: 40 } } }] });
/**
 * Its shadow falls 20 further right and down. That of the large box reaches 80 and so covers 70,
 * 70; one left over from the small box would end at 50.
 */
const growing = clip({ frames: 2, rows: [{ part: box('#FFFFFF', 10), on: 0 }, { part: box('#FFFFFF', 40), on: 1 }] });

/**
 * Counted within the cell, from 0 to 100. A colour may have two more digits for how solid it is:
 * 80 is half, 40 a quarter.
 */
type Look = readonly [x: number, y: number, color: string]; // '' = nothing at all
export interface Feature { name: string; rows: readonly Row[]; looks: readonly Look[] }

/**
 * Where faded things overlap, the looks tell how they were put together. Two layers at 0.5, one
 * over the other, leave 1 - 0.5 × 0.5 = 0.75, which is C0; faded as one picture they stay at 80.
 * What blends slowly adds up instead: 0.75 of #FF0000 and 0.25 of #336699 make a solid #CC1A26,
 * while 'at once' gives #336699 right away. Where nothing lies beneath, both keep their own
 * quarter, 40.
 */
export const features: readonly Feature[] = [
  { name: 'a fill', rows: [['#336699', square(20, 20, 60)]], looks: [[50, 50, '#336699'], [10, 10, '']] },
  { name: 'a hole', rows: [['#336699', `${square(20, 20, 60)}M40 40L40 60L60 60L60 40Z`]], looks: [[30, 30, '#336699'], [50, 50, '']] },
  { name: 'a round line', rows: [['#336699', 'M30 50L70 50', 20]], looks: [[24, 50, '#336699'], [22, 42, ''], [50, 44, '#336699']] },
  { name: 'a gradient along a line', rows: [[{ line: [20, 0, 80, 0], stops: [[0, '#000000'], [1, '#FFFFFF']] }, square(20, 20, 60)]], looks: [[50, 50, '#808080']] },
  { name: 'a gradient from a centre', rows: [[{ ring: [50, 50, 30], stops: [[0, '#FF0000'], [0.3, '#FF0000'], [0.7, '#0000FF'], [1, '#0000FF']] }, square(20, 20, 60)]], looks: [[50, 50, '#FF0000'], [25, 50, '#0000FF']] },
  { name: 'a picture', rows: [{ part: dot, x: 20, y: 20 }], looks: [[50, 50, '#FF8800']] },
  { name: 'a part grown and turned about its pin', rows: [{ part: box('#336699', 20), x: 50, y: 50, pin: [10, 10], scale: 2, turn: 45 }], looks: [[50, 26, '#336699'], [32, 32, '']] },
  { name: 'a mirrored part', rows: [{ part: drawing([0, 0, 40, 20], () => [['#FF0000', square(0, 0, 20)], ['#0000FF', square(20, 0, 20)]]), x: 70, y: 40, skew: [0, 180] }], looks: [[60, 50, '#FF0000'], [40, 50, '#0000FF']] },
  { name: 'a fading part is one picture', rows: [{ part: pair, x: 20, y: 20, alpha: 0.5 }], looks: [[30, 30, '#0000FF80'], [50, 50, '#0000FF80']] },
  { name: 'a sheer one is not', rows: [{ part: pair, x: 20, y: 20, alpha: 0.5, sheer: true }], looks: [[30, 30, '#0000FF80'], [50, 50, '#0000FFC0']] },
  { name: 'a sheer one shows its parts through each other, each of them as one picture', rows: [{ part: clip({ rows: [{ part: pair }, { part: box('#0000FF', 20) }] }), x: 20, y: 20, alpha: 0.5, sheer: true }], looks: [[30, 30, '#0000FFC0'], [50, 50, '#0000FF80']] },
  { name: 'a part that blends slowly into another one melts into it, and both are solid', rows: [{ part: box('#FF0000', 40), x: 20, y: 20, alpha: 0.75 }, { part: box('#336699'), x: 20, y: 20, alpha: 0.25, blends: 'slowly' }], looks: [[40, 40, '#CC1A26'], [70, 70, '#33669940']] },
  { name: 'a part that blends into another one hides it at once', rows: [{ part: box('#FF0000', 40), x: 20, y: 20, alpha: 0.75 }, { part: box('#336699'), x: 20, y: 20, alpha: 0.25, blends: 'at once' }], looks: [[40, 40, '#336699'], [70, 70, '#33669940']] },
  { name: 'and so it does with what stays', rows: [{ part: box('#FF0000', 40), x: 20, y: 20 }, { part: box('#336699'), x: 20, y: 20, alpha: 0.25, blends: 'at once' }], looks: [[40, 40, '#336699'], [70, 70, '#33669940']] },
  { name: 'a large drawing on the move', rows: [{ part: restless, x: 20, y: 20 }], looks: [[50, 50, '#336699'], [8, 50, '']] },
  { name: 'a large drawing that fades on the move', rows: [{ part: restless, x: 20, y: 20, alpha: 0.5 }], looks: [[55, 55, '#33669980'], [8, 50, '']] },
  { name: 'a line that moves leaves nothing behind', rows: [{ part: leaving, once: true, x: 20, y: 20 }], looks: [[24, 50, ''], [64, 50, '#336699']] },
  { name: 'a tint', rows: [{ part: box('#000000'), x: 20, y: 20, tint: ['#FF0000', 0.5] }], looks: [[50, 50, '#800000'], [10, 10, '']] },
  { name: 'a tint keeps what is half there half there', rows: [{ part: box('rgba(0,0,0,0.5)'), x: 20, y: 20, tint: ['#FF0000', 1] }], looks: [[50, 50, '#FF000080']] },
  { name: 'a shadow', rows: [{ part: box('#FFFFFF', 40), x: 20, y: 20, shadow: ['#FF0000', 20, 5, 0] }], looks: [[40, 40, '#FFFFFF'], [70, 30, '#FF0000'], [30, 70, '']] },
  { name: 'the shadow of a part that has changed', rows: [{ part: growing, once: true, x: 20, y: 20, shadow: ['#FF0000', 20, 20, 0] }], looks: [[40, 40, '#FFFFFF'], [70, 70, '#FF0000'], [70, 30, '']] },
  { name: 'a shadow fades with its part as one picture', rows: [{ part: box('#FFFFFF', 40), x: 20, y: 20, alpha: 0.5, shadow: ['#FF0000', 20, 20, 0] }], looks: [[50, 50, '#FFFFFF80'], [70, 70, '#FF000080']] },
  { name: 'a tinted picture', rows: [{ part: dot, x: 20, y: 20, tint: ['#0000FF', 0.5] }], looks: [[50, 50, '#804480']] },
  { name: 'whoever is still does not blink', rows: [{ part: blinking, once: true, x: 20, y: 20, still: true }, { part: blinking, once: true, scale: 0.2 }], looks: [[50, 50, '#FF0000'], [6, 6, '#00FF00']] },
  { name: 'a part seen through a hole', rows: [{ part: box('#336699'), x: 20, y: 20, inside: square(40, 40, 20) }], looks: [[50, 50, '#336699'], [30, 30, '']] },
  { name: 'a hole that wanders over a part at rest', rows: [{ part: wandering, once: true, x: 20, y: 20 }], looks: [[30, 30, '#336699'], [50, 50, '']] },
  { name: 'what has nothing to show does no harm', rows: [['#336699', ''], { part: clip({ rows: [] }), tint: ['#FF0000', 1] }, ['#336699', square(20, 20, 60)]], looks: [[50, 50, '#336699']] },
  { name: 'a tinted part held on one frame after another', rows: [{ part: turning, once: true, x: 20, y: 20 }], looks: [[50, 50, '#00FF00']] },
  { name: 'what is washed out goes on moving', rows: [{ part: blinking, name: 'washed', once: true, x: 20, y: 20, still: true }], looks: [[50, 50, '#80FF80']] },
];

const across = 8;
/**
 * Fills rows of eight from the left: number 9 goes to 100, 100. A feature put in between moves all
 * those after it.
 */
export const place = (i: number): readonly [x: number, y: number] => [(i % across) * 100, Math.floor(i / across) * 100];

/**
 * Every feature gets a clip of its own under its own name, and the script below finds one by that
 * name: whoever renames it there has to do so here too.
 */
const Test = clip({
  rows: features.map(({ rows, name }, i) => ({ part: clip({ rows }), name, x: place(i)[0], y: place(i)[1] })),
  scripts: { 0: (scene: Actor) => {
    const washed = scene.find('what is washed out goes on moving').find('washed');
    // The row holds this part still, so without this it would stay red, and the wash would make it
    // #FF8080. Awake it goes on to green, and half washed out that is the #80FF80 of its look.
    washed.awake = true;
    washed.wash = 0.5;
  } },
});
export const symbols = { Test, dot };
