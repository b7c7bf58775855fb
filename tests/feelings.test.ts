/** The feelings game: what is asked, who stands where, what a tap does, and how it goes on. */
import assert from 'node:assert/strict';
import { beforeEach, mock, test } from 'node:test';
import { ModuleStory2c } from '../src/pages/ModuleStory2c/library.ts';
import { sounding } from '../src/sound/index.ts';
import { Actor, everyTick, turnClock } from '../src/stage/index.ts';
import { listen } from './rehearsal.ts';

declare const HA_InitGame: (wish?: number | string) => void;

const questions = ['frustrated proud disappointed', 'disappointed excited angry', 'angry disappointed scared', 'excited disappointed angry', 'scared excited angry', 'proud disappointed frustrated']
  .map((row) => row.split(' '));
const podiums = [206.9, 508.7, 817.7];
let heard: string[];
everyTick(() => exportRoot.tick());

const friend = (feeling: string) => exportRoot.find(`kid_${feeling}`), prop = (name: string) => exportRoot.find('page0').find(name);
const standing = () => podiums.map((x) => questions[0]!.concat('angry', 'excited', 'scared').find((feeling) => friend(feeling).own?.x === x && friend(feeling).own?.alpha !== 0));
/** What host and loudspeakers have got since. */
const news = () => heard.splice(0).map((line) => /(\w+)\.mp3$/.exec(line)?.[1] ?? line);
/** Lets everything be heard to its end, but for the music that never ends. */
function hearOut(): void {
  for (const { element } of sounding()) if (!element.loop) element.dispatchEvent(new Event('ended'));
}
function begin(wish?: number | string): void {
  heard = listen();
  globalThis.exportRoot = new Actor(ModuleStory2c);
  turnClock(100);
  HA_InitGame(wish);
}
/** To the moment when all three have turned round. */
function asked(number: number): void {
  begin(String(number));
  hearOut();
  turnClock(2000);
  news();
}

beforeEach(() => mock.method(console, 'log', () => {}));

test('from the welcome to the applause: six questions, each answered by the right friend', () => {
  begin('-1');
  turnClock(1000);
  assert.deepEqual([news(), standing(), prop('spotlightClip').own?.alpha], [['GAMENUMBER|-1', 'intro'], [undefined, undefined, undefined], 1]);
  for (const [number, feelings] of questions.entries()) {
    hearOut();
    if (number) turnClock(1000);
    assert.deepEqual(news(), [`GAMENUMBER|${number}`, `question${number}`]);
    turnClock(1000);
    assert.deepEqual(standing().sort(), feelings.toSorted());
    assert.deepEqual(feelings.map((feeling) => friend(feeling).frame), [0, 0, 0], 'they show their backs');
    assert.deepEqual([prop('question').frame, prop('question').own?.alpha, prop('titleClip').own?.alpha], [number, 1, 0]);
    hearOut();
    turnClock(100);
    friend(feelings[0]!).whenTapped?.();
    assert.deepEqual(news(), ['music_think', 'correct2']);
  }
  turnClock(1000);
  assert.deepEqual([news(), standing()], [['music_mid', 'outro'], [undefined, undefined, undefined]]);
  assert.deepEqual([1, 2, 3].map((number) => exportRoot.find(`outro${number}`).own?.x), podiums);
  turnClock(5800);
  assert.deepEqual([news(), prop('signClip').own?.y], [['correct'], -207.75]);
  hearOut();
  turnClock(9000);
  assert.deepEqual(news(), ['NEXT']);
});

test('it begins at the question that the host wishes; what is no question is the welcome', () => {
  const cases: [wish: number | string | undefined, number: number][] = [
    ['0', 0], ['3', 3], [5, 5], ['-1', -1], [0, -1], [undefined, -1], ['', -1], ['6', -1], ['1.5', -1], ['abc', -1], ['constructor', -1],
  ];
  for (const [wish, number] of cases) {
    begin(wish);
    turnClock(1000);
    assert.deepEqual(news(), [`GAMENUMBER|${number}`, number < 0 ? 'intro' : `question${number}`], `${wish}`);
    assert.equal(prop('question').frame, Math.max(0, number));
  }
});

test('they stand on their podiums, whatever question comes first', () => {
  const heights = { frustrated: -148.2, disappointed: -151.5, angry: -142.7, excited: -145.8, scared: -140.4, proud: -152.7 };
  for (const [number, feelings] of questions.entries()) {
    begin(String(number));
    turnClock(600);
    for (const feeling of feelings) assert.deepEqual(friend(feeling).own?.pin, [0, heights[feeling as 'angry']], `${number}: ${feeling}`);
  }
});

test('one after the other they turn round', () => {
  begin('4');
  turnClock(600);
  hearOut();
  const turned = () => questions[4]!.map((feeling) => friend(feeling).frame > 0);
  const seen = [100, 200, 200, 200, 200].map((ms) => { turnClock(ms); return turned().filter(Boolean).length; });
  assert.deepEqual([seen, turned()], [[1, 2, 2, 2, 3], [true, true, true]]);
});

test('a wrong friend may be tapped as often as one likes, the right one once, and nobody before the question is over', () => {
  begin('2');
  const [right, wrong, other] = questions[2]!.map(friend), tap = (...all: (Actor | undefined)[]) => { for (const one of all) one!.whenTapped?.(); };
  turnClock(600);
  news();
  tap(right, wrong, other);
  assert.deepEqual(news(), []);
  hearOut();
  tap(wrong, other, wrong, right, right, wrong);
  assert.deepEqual(news(), ['music_think', 'error', 'error', 'error', 'correct2']);
  turnClock(300);
  assert.ok(right!.wash > 0, 'the right one glows');
  turnClock(700);
  tap(right, wrong, other);
  assert.deepEqual(news(), ['GAMENUMBER|3', 'question3']);
  assert.deepEqual([right!.wash, friend('excited').own?.alpha], [0, 0]);
  turnClock(600);
  assert.deepEqual(['disappointed', 'angry', 'excited'].map((feeling) => friend(feeling).own?.alpha), [1, 1, 1], 'who stays on the stage is seen again');
});

test('the hint can be heard while its button is seen', () => {
  asked(1);
  const button = prop('hintBtn');
  assert.deepEqual([button.own?.alpha, button.own?.scale], [1, [1, 1]]);
  button.whenTapped?.();
  turnClock(200);
  button.whenTapped?.();
  assert.deepEqual([news(), button.own?.alpha], [['hint1_0', 'hint1_0'], 1]);
  assert.equal(sounding().length, 1, 'not twice at once');
  turnClock(600);
  assert.equal(button.own?.alpha, 0);
  friend('disappointed').whenTapped?.();
  turnClock(1700);
  assert.deepEqual([button.whenTapped, button.own?.alpha], [undefined, 0]);
});

test('where nothing can be heard, it goes on all the same', () => {
  begin('-1');
  turnClock(5000);
  assert.deepEqual(news(), ['GAMENUMBER|-1', 'intro', 'GAMENUMBER|0', 'question0', 'music_think']);
  asked(5);
  friend('proud').whenTapped?.();
  turnClock(10000);
  assert.deepEqual(news(), ['correct2', 'music_mid', 'outro', 'correct', 'NEXT']);
});

test('a second start leaves nothing of the first', () => {
  asked(3);
  friend('excited').whenTapped?.();
  HA_InitGame('5');
  assert.deepEqual(news(), ['correct2', 'GAMENUMBER|5', 'question5']);
  turnClock(1900);
  assert.deepEqual([news(), standing().sort()], [[], questions[5]!.toSorted()]);
  hearOut();
  friend('proud').whenTapped?.();
  turnClock(2000);
  HA_InitGame('-1');
  turnClock(1500);
  assert.deepEqual([prop('signClip').own?.y, exportRoot.find('outro1').own?.alpha], [undefined, 0], 'the sign hangs there again');
  assert.deepEqual(news(), ['music_think', 'correct2', 'music_mid', 'outro', 'GAMENUMBER|-1', 'intro']);
});

test('who stands where is left to the dice', () => {
  const orders = new Set<string>();
  for (const a of [0, 0.4, 0.9]) for (const b of [0, 0.9]) {
    const dice = [a, b, 0.5], random = mock.method(Math, 'random', () => dice.shift()!);
    begin('0');
    random.mock.restore();
    turnClock(100);
    orders.add(standing().join());
  }
  assert.equal(orders.size, 6);
});
