/** The timeline: what stands where, when. No browser needed. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Actor, type Child, clip, type Cue, drawing, flipBook } from '../src/stage/index.ts';
import { matrix } from '../src/stage/matrix.ts';
import { everyTick, holdClock, later, startTicker } from '../src/stage/ticker.ts';
import { near, run } from './rehearsal.ts';

const alone = (row: Cue, frames = 260) => new Actor(clip({ frames, rows: [row] }));
const dot = drawing([0, 0, 1, 1], () => [['#FFFFFF', 'M0 0L1 0L1 1Z']]);

test('parts stand and move as their rows say', () => {
  const bob = { '0-19': { y: 678.4, ease: 'in' }, '19-39': { y: 668.15, ease: 'out' }, '39-59': { y: 678.15, ease: 'in' }, '59-79': { y: 688.15, ease: 'out' } } as const;
  const leaf = { '9-18': { x: 9.95, scale: [0.4136, 1], skew: [0, -41.1165], ease: 'out' } } as const;
  // undefined means that the part is not on stage on that frame. The easing is squared: one ninth
  // of the way in, x has gone 1/81 of its 65, from -1.45 to about -0.65; one tenth of the way out
  // it has gone 0.19 of 65, from 63.55 to 75.9.
  const cases: [what: keyof Child | 'width' | 'lean', row: Omit<Cue, 'part'>, frames: Record<number, number | undefined>][] = [
    ['x', { x: -1.45, moves: { '0-9': { x: 63.55, ease: 'in' }, '9-19': { x: 128.55, ease: 'out' } } }, { 0: -1.45, 1: -0.65, 2: 1.76, 8: 49.91, 9: 63.55, 10: 75.9, 19: 128.55, 40: 128.55 }],
    ['y', { y: 688.15, moves: bob }, { 0: 688.15, 19: 678.4, 39: 668.15, 59: 678.15, 79: 688.15 }],
    ['x', { on: ['2-3', 6], x: 5, moves: { 3: { x: 7 } } }, { 1: undefined, 2: 5, 3: 7, 4: undefined, 6: 7, 7: undefined }],
    ['width', { x: 10, moves: leaf }, { 9: 1, 18: 0.4136 }],
    ['lean', { x: 10, moves: leaf }, { 9: 0, 18: -41.1165 }],
    ['alpha', { moves: { '4-8': { alpha: 0, ease: 0.6 } } }, { 4: 1, 6: 0.35, 8: 0 }],
    ['turn', { turn: -30, moves: { '0-10': { turn: 537 } } }, { 5: 253.5, 10: 537 }],
  ];
  for (const [what, row, frames] of cases) {
    const scene = alone({ part: dot, ...row });
    // A scene is only run forwards, which works because an object gives its whole-number keys in
    // rising order.
    for (const [frame, stated] of Object.entries(frames)) {
      run(scene, Number(frame));
      const [child] = scene.children, found = what === 'width' ? child?.scale[0] : what === 'lean' ? child?.skew[1] : child?.[what];
      if (stated === undefined) assert.equal(child, undefined);
      else near(found as number, stated);
    }
  }
  const [a, b] = matrix(alone({ part: dot, turn: 30, skew: [0, 180] }).children[0]!);
  near((Math.atan2(b, a) * 180) / Math.PI, 150); // a mirrored part turns the other way
});

test('scripts run on arrival, once; whoever comes back begins anew', () => {
  const told: string[] = [], say = (word: string) => () => void told.push(word);
  const still = clip({ rows: [], scripts: { 0: say('still') } });
  const child = clip({ frames: 3, rows: [{ part: still }], scripts: { 0: say('child'), 2: (me) => me.stop() } });
  // The child is away on frame 4 and comes back on 5, so it has to begin anew there.
  const scene = new Actor(clip({ frames: 8, labels: { later: 5 }, rows: [{ part: child, name: 'kid', on: ['0-3', '5-7'] }], scripts: { 0: say('scene'), 4: say('four'), 5: say('five') } }));
  // Neither an unknown label nor a jump to frame 0 before the first tick may make the first script
  // run twice.
  scene.goTo('nowhere');
  scene.goTo(0);
  run(scene, 4);
  scene.goTo('later');
  scene.tick();
  assert.equal(scene.frame, 5, 'the tick after a jump shows where it led');
  run(scene, 6);
  // A holder's script comes before those of its parts. The second `child` is its return on frame
  // 5.
  assert.deepEqual(told, ['scene', 'child', 'still', 'four', 'five', 'child']);
});

test('a part goes on while its holder waits, and through the holder’s loop', () => {
  const walk = clip({ frames: 7, rows: [] }), scene = new Actor(clip({ frames: 2, rows: [{ part: walk }] }));
  for (let i = 0; i < 5; i++) scene.tick();
  // Five ticks show the walk on frames 0 to 4, while its holder has gone round its two frames more
  // than twice.
  assert.equal(scene.children[0]!.actor.frame, 4);
  scene.stop();
  for (let i = 0; i < 4; i++) scene.tick();
  // Four more ticks lead from 4 to 8, which in a round of seven is frame 1, although the holder
  // stands still.
  assert.equal(scene.children[0]!.actor.frame, 1);
});

test('a part can be held on frames of its own, then runs on', () => {
  // Makes one move for each frame from 125 to 131, the first holding the part on its frame 2, the
  // last on its frame 6.
  const held = [2, 4, 5, 3, 4, 5, 6].map((frame, i) => [125 + i, { frame }] as const);
  const hug = alone({ part: clip({ frames: 20, rows: [] }), on: '124-208', frame: 0, moves: { ...Object.fromEntries(held), 132: { frame: 'runs' } } });
  run(hug, 124);
  // The frame is read before the tick, so the first value belongs to 124. From 132 on the part
  // runs by itself, going on from the held 6 to 7.
  const shown = Array.from({ length: 11 }, () => { const { frame } = hug.children[0]!.actor; hug.tick(); return frame; });
  assert.deepEqual(shown, [0, 2, 4, 5, 3, 4, 5, 6, 7, 8, 9]);

  const nod = clip({ frames: 9, rows: [] }), still = alone({ part: clip({ frames: 9, rows: [{ part: nod, frame: 6 }] }), still: true });
  run(still, 3);
  const { actor } = still.children[0]!;
  assert.deepEqual([actor.frame, actor.children[0]?.actor.frame], [0, 6], 'where nothing moves it is held, too');

  const star = alone({ part: clip({ rows: [{ part: nod }] }), still: true, on: ['0-2', '4-6', '8-10'] });
  run(star, 9);
  assert.equal(star.children[0]?.actor.children[0]?.actor.frame, 0, 'nor does it move when it comes on again');
});

test('the clock begins with the first tick, and makes up for late ones but not for a nap', () => {
  const heard: number[] = [];
  let look = (_now: number) => {};
  // Keeps the callback instead of waiting for a screen, so that the test can call look() with any
  // time it likes.
  Object.assign(globalThis, { requestAnimationFrame: (call: typeof look) => { look = call; } });
  later(500, () => heard.push(500));
  later(0, () => heard.push(0));
  let pictures = 0;
  startTicker(() => pictures++);
  // The first picture sets the clock to zero whatever time it brings, so 900 is not 900 ms gone
  // by: the call for 500 has to wait until 1400.
  look(900);
  assert.deepEqual(heard, [0]);
  for (let now = 916; now < 1400; now += 16) look(now);
  assert.deepEqual(heard, [0]);
  look(1400);
  assert.deepEqual(heard, [0, 500]);

  // `stop` is declared on the next line, which is all right because this runs on a tick later on.
  // Being registered first, it has its turn first, and the other one must then be passed over
  // within the same tick.
  everyTick(() => stop());
  const stop = everyTick(() => heard.push(-1));
  look(1450);
  assert.deepEqual(heard, [0, 500], 'stopped within the tick');

  let ticks = 0;
  everyTick(() => ticks++);
  pictures = 0;
  for (let now = 1500; now <= 3500; now += 100) look(now);
  // From 1450 to 3500 there are 2050 ms, at about thirty ticks a second. The 21 pictures come 100
  // ms apart, so one picture has to make up for several ticks.
  assert.deepEqual([ticks, pictures], [62, 21], 'a slow screen shows fewer pictures, but nothing is left out');
  look(9000);
  assert.equal(ticks, 62, 'after a nap the story goes on where it was');
  // The clock is held and let go between two pictures, and the 900 ms until the next one are not
  // made up.
  for (const rests of [true, false]) holdClock(rests);
  look(9900);
  assert.equal(ticks, 62, 'after a short rest, too');
});

test('a flip book turns its pages, and draws none before it is seen', () => {
  let drawn = 0;
  const page = drawing([0, 0, 1, 1], () => { drawn++; return [['#FFFFFF', 'M0 0L1 0L1 1Z']]; });
  const book = new Actor(clip({ frames: 20, rows: flipBook(20, { 0: [['#000000', 'M0 0L9 0L9 9Z']], 2: [{ part: page }, { part: page, x: 5 }] }) }));
  run(book, 1);
  assert.deepEqual([book.children.length, drawn], [1, 0]);
  run(book, 2);
  // Reading the rows is what has the page drawn. It stands in two places but is drawn once, so
  // both share the result.
  for (const { actor } of book.children) assert.equal(actor.rows.length, 1);
  assert.deepEqual([book.children.length, drawn], [2, 1]);
});
