/** Sentences in the book's own letters. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Path2D } from '@napi-rs/canvas';
import { sentence } from '../src/words/lettering.ts';
import { inSteps } from '../src/words/steps.ts';

/** From where to where the contours of an outline reach. */
const span = (contours: string[]) => {
  // Takes the first number of each pair as x: "M10 20L30 40" gives 10 and 30. An outline without
  // points would throw here.
  const xs = contours.join('').match(/-?[\d.]+ -?[\d.]+/g)!.map((point) => Number(point.split(' ')[0]));
  return [Math.min(...xs), Math.max(...xs)] as const;
};
const middle = ([from, to]: readonly [number, number]) => (from + to) / 2;
const near = (is: number, wanted: number) => assert.ok(Math.abs(is - wanted) < 0.02, `${is} is not ${wanted}`);

/**
 * The lookahead splits before each M and keeps it, so every element is one whole contour and a
 * letter with a hole makes two.
 */
const contours = (outline: string) => new Path2D(inSteps(outline)).toSVGString().split(/(?=M)/);

test('a line fills the place that is stated for it, also after its way to the page', () => {
  const ship = contours(sentence('ModuleStory1a', 'Page1/textGuide', [[125.8, 720.5, 66]]));
  near(middle(span(ship.slice(0, 2))), 125.8); // a D and its hole
  near(middle(span(ship.slice(-1))), 720.5);
  // Without a last argument the two numbers are the middles of the first and last letter; with
  // 'edges' they are the outer edges of the line.
  const [from, to] = span(contours(sentence('ModuleStory4g', 'Page0/textGuide', [[116.8, 837, 67.8]], 'edges')));
  near(from, 116.8);
  near(to, 837);
});

test('all lines of a text begin at one left edge, whatever their first letters', () => {
  const letters = contours(sentence('ModuleStory3a3', 'Page3/textGuide', [[126, 515, 66], [122, 546, 107.5]])); // an M and a W
  // The lines are stated at heights 66 and 107.5, so a contour whose first point lies below 75
  // belongs to the second.
  const lower = letters.filter((letter) => Number(/[\d.]+$/.exec(letter.split('L')[0]!.trim())) > 75);
  near(span(letters.filter((letter) => !lower.includes(letter)))[0], span(lower)[0]);
});
