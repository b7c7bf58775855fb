/** Pelko's book of pictures: his planet, his ship, his house, his pet. Every tap turns a page, the last one ends the visit. */
import { HA_Next, highlight, PG_SkipOtherHighlight, unhighlight } from '../../bridge/index.ts';
import { at, fit, limb, oval, put, shape } from '../../cast/kit.ts';
import { edge, glassTint, glow, green, halfBubble, heroPupil, higherHalfBubble, roundEye, shine } from '../../cast/pelko/index.ts';
import { planet } from '../../cast/places/homePlanet.ts';
import { paintedShip } from '../../cast/places/ship.ts';
import { type Box, clip, type Cue, drawing, flipBook, later, type Pair } from '../../stage/index.ts';

/**
 * Left, top, width and height. The middle, 445.3 + 222.1 / 2 = 556.35 and 257 + 175.1 / 2 =
 * 344.55, is where held puts its origin, so the box and those two numbers belong together.
 */
const page: Box = [445.3, 257, 222.1, 175.1];
/** He holds it a little askew: what is drawn about the middle of an upright page lands on the page in his hand. */
const held = (outline: string) => put(outline, 556.35, 344.55, 9);

const sky = drawing(page, () => {
  const paper = shape([[-101.2, -73, 4], [101.2, -73, 4], [101.2, 73, 4], [-101.2, 73, 4]]);
  // About 14 wider than the paper on every side; this is the room a finger has beside the picture.
  const margin = shape([[-115, -87, 5], [115, -87, 5], [115, 87, 5], [-115, 87, 5]]);
  const stars = [
    [-84, -52, 4], [-56, -32, 2.6], [-88, 6, 2.8], [-93, 36, 3], [-30, -62, 2.6], [34, -58, 3.4], [74, -50, 2.6], [84, 12, 3.4], [60, 44, 2.4],
  ] as const;
  // The ends of the gradient do not go through held. They are given in stage numbers and already
  // slant, so that the dusk follows the tilted paper.
  return [
    ['rgba(255,255,255,0.005)', held(margin)], // on his white sheet a finger turns the page, too
    [{ line: [566, 258, 546, 431], stops: [[0, '#193052'], [1, '#455D85']] }, held(paper)],
    ['#D9F7F9', held(stars.map(([x, y, size]) => oval(x, y, size, size)).join(''))],
  ];
});
/**
 * Listed last on the pages that use it, so that it covers whatever stands on it: the walls of the
 * house reach down to 60, past the ground's upper edge at 55 to 59, and no gap shows.
 */
const ground = drawing(page, () => [
  ['#FFE065', held(shape([[-101.6, 56.4, 0], [-50, 59.4], [20, 58.8], [101.6, 55.4, 0], [101.6, 73.4, 4], [-101.6, 73.4, 4]]))],
]);

/**
 * The planet is drawn about its own middle, so each outline only has to go through held; the
 * colours stay as they are.
 */
const home = drawing(page, () => planet().map(([color, outline]) => [color, held(outline)]));

/** A glass dome like that of his ship, only smaller. */
const dome = (x: number, y: number): Cue[] => {
  // Both halves of the bubble take their place, pin and skew from here, so they cannot drift
  // apart.
  const glass = { x, y, pin: [164.6, 151.8], skew: [-7, -13], shadow: glow } as const;
  // Placed by x and y directly and not through held, which is why dome is called with stage
  // numbers such as 553, 311.
  const lights = drawing(page, () => [
    [shine, at(limb([[0, 14, 1.6], [5, 4, 4], [14, 0, 1.6]]), x - 8, y - 12)],
    [edge, at(limb([[0, 0, 2], [14, 3, 4], [28, 4, 2]]), x, y + 17)],
  ]);
  // The lights lie between the tinted half and the upper one, which is about 4 percent smaller in
  // both directions.
  return [
    { part: halfBubble, ...glass, scale: [0.14, 0.194], tint: glassTint },
    { part: lights },
    { part: higherHalfBubble, ...glass, scale: [0.1345, 0.1864] },
  ];
};
/**
 * Walls and roof are joined into one outline and filled once, so no seam shows where they meet.
 */
const house = drawing(page, () => {
  const walls = shape([[-56, 60, 0], [-46, 30], [-38, -20, 0], [26, -20, 0], [34, 30], [44, 60, 0]]);
  const roof = shape([[-43, -27, 4.5], [31, -27, 4.5], [31, -17, 4.5], [-43, -17, 4.5]]);
  return [
    ['#5CA3BA', held(walls + roof)],
    ['#FFFFFF', held(shape([[-32, 10, 7], [-17, 10, 7], [-17, 30, 1], [-32, 30, 1]]))],
    ['#FFFFFF', held(oval(0, -10, 14, 14))],
    ['#417585', held(shape([[-3, 18, 10], [18, 18, 10], [19, 60, 0], [-4, 60, 0]]))],
  ];
});

/**
 * Unlike the house, the pet is drawn in stage numbers with the tilt already in them, so held must
 * not be applied to it. All green pieces form one fill and their overlaps vanish.
 */
const pet = drawing(page, () => {
  const body = limb([[486, 354, 30], [520, 356, 34], [560, 363, 34], [604, 368, 36]]), head = oval(582, 301, 51, 54);
  const tail = limb([[484, 350, 12], [466, 338, 8.5], [466, 322, 7], [476, 314, 6]]);
  const ears = limb([[598, 311, 9], [575, 314, 13], [570, 333, 15]]) + limb([[618, 314, 9], [641, 321, 13], [643, 340, 15]]);
  const feeler = limb([[610, 304, 5], [612, 294, 3.4]]) + oval(608, 285, 9.4, 9.4);
  return [[green, body + tail + head + ears + feeler]];
});
/**
 * Each point gives two cues, the eyeball and then its pupil, set 2 to the right. The skew of 180
 * mirrors both.
 */
const eyes = ([[594, 322], [607, 323.5], [620, 325]] as Pair[]).flatMap(([x, y]): Cue[] => [
  { part: roundEye, x, y, pin: [31.4, 38.5], scale: [0.286, 0.312], skew: [0, 180] },
  { part: heroPupil, x: x + 2, y, pin: [12.2, 25], scale: [0.2064, 0.2156], skew: [0, 180] },
]);
const tongue = drawing(page, () => [
  ['#628843', limb([[596, 340, 2], [606, 345, 3], [618, 343, 2]])],
  ['#666699', limb([[610, 345, 7], [611, 352, 8]])],
  ['#3F3F60', limb([[610, 345, 1], [611, 352, 1.4]])],
]);
export const Dog_Leg = drawing([0, 0, 21.3, 32.7], () => [
  [green, fit(shape([[2, 0, 3], [14, 0, 3], [14, 18], [21, 26], [19, 32.7, 3], [2, 32.7, 3], [0, 20]]), 0, 0, 21.3, 32.7)],
  ['#FBC758', oval(15.2, 24.4, 4, 3.6)],
]);
/**
 * The row drops 18.35 over 112.6, about 9 degrees, which is the tilt of the page.
 */
const legs = [[487, 378.2], [509.5, 381.8], [532, 385.55], [554.7, 389.1], [577.15, 392.75], [599.6, 396.55]].map(([x, y]): Cue =>
  ({ part: Dog_Leg, x, y, pin: [11.6, 16.4], scale: [0.9023, 0.9022], skew: [-1.1095, -1.1095] }));

/**
 * The sky has no range and stays beneath all four pages. The 4 stands in frames and in flipBook,
 * and the list of sounds in classroom.ts has to be just as long.
 */
export const book = clip({
  frames: 4,
  space: page,
  labels: { flipbookpage1: 0, flipbookpage2: 1, flipbookpage3: 2, flipbookpage4: 3 },
  rows: [{ part: sky }, ...flipBook(4, {
    0: [{ part: home }],
    1: [{ part: paintedShip, x: 551.35, y: 338.15, pin: [91.6, 73.7], scale: 0.6915, turn: 2.9736 }],
    2: [...dome(553, 311), { part: house }, ...dome(610, 401), { part: ground }],
    3: [{ part: pet }, ...eyes, { part: tongue }, ...legs, { part: ground }],
  })],
  scripts: {
    0: (book) => {
      // Without this the clip would run on through the pages by itself.
      book.stop();
      // The frame is read when the timer fires, not when it is set, because the child may have
      // turned pages in the meantime.
      later(1500, () => { if (book.frame < 3) highlight(book, 446.5); }); // whoever has leafed to the end needs no invitation
    },
    3: (book) => {
      // The invitation from the first page may be glowing by now, so it is put out before the turn
      // passes on. If its timer is still waiting, the test for a frame below 3 keeps it dark.
      unhighlight(book);
      PG_SkipOtherHighlight();
      HA_Next();
    },
  },
});
