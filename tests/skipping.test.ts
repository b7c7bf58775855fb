/** The skipping game and its three pages: what taps do there, and when the host may turn the page. */
import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { PG_SetDuration } from '../src/bridge/index.ts';
import { ModuleStory1c, Swing, swingRopeFG } from '../src/pages/ModuleStory1c/library.ts';
import { Anim as flight } from '../src/pages/ModuleStory1d/library.ts';
import { Anim2 as turn, Page0 as question } from '../src/pages/ModuleStory1f/library.ts';
import { registerSound } from '../src/sound/index.ts';
import { Actor, type Clip, everyTick, turnClock } from '../src/stage/index.ts';
import { listen } from './rehearsal.ts';

/** Plays a clip along with the clock; `heard` is what reaches the host, the loudspeakers and the console. */
function perform(clip: Clip, narration = 0) {
  const heard = listen(), scene = new Actor(clip);
  // This mock belongs to the module, not to one test, so it stays after a test is over. Each call
  // lays a new one over it, which writes to the newest list.
  mock.method(console, 'log', (line: string) => heard.push(line));
  PG_SetDuration(narration - 0.5);
  // Whoever calls perform() has to call end() when done, or the old scene would go on ticking
  // along with the next one.
  const end = everyTick(() => scene.tick());
  return { scene, heard, end };
}

test('Mina kicks in a beat of her own: after twenty swings she stretches her legs at the other end', () => {
  const swing = new Actor(Swing);
  // Her round is one frame shorter than that of the swing, so she gains a frame with each swing.
  // After 20 swings, on tick 800, the swing is at 0 and she is at 20, about half her round; on
  // tick 1560 both are at 0 again.
  for (let tick = 0; tick <= 39 * 40; tick++) {
    swing.tick();
    const mina = swing.children.find(({ cue }) => cue.part === swingRopeFG)!.actor;
    assert.deepEqual([swing.frame, mina.frame], [tick % 40, tick % 39]);
  }
});

test('playtime is over fourteen seconds before its recording is, or at once', () => {
  // The second number is the first less fourteen seconds: 20.5 s gives 6500 ms. Where less than
  // fourteen seconds are told, or none, nothing is left to wait for.
  for (const [narration, due] of [[20.5, 6500], [14.5, 500], [13, 0], [0, 0]] as const) {
    const { heard, end } = perform(ModuleStory1c, narration);
    turnClock(due);
    assert.deepEqual(heard, [], `${narration} s`);
    turnClock(100);
    assert.deepEqual(heard, ['NEXT'], `${narration} s`);
    turnClock(30000);
    assert.deepEqual(heard, ['NEXT'], 'once');
    end();
  }
});

test('one tap sends Pelko off, another one ends the page, and then nobody listens any more', () => {
  registerSound('hover', 'hover1');
  registerSound('hello', 'speech1');
  // Taps are counted in ticks. Without a tap the scene waits on frame 82. In the fourth case the
  // second tap comes before the greeting, which is then left out; in the last one it has already
  // been heard.
  const cases: [taps: number[], heard: string[], stands: number][] = [
    [[], [], 82],
    [[10], ['load state3', 'hover', 'hello', 'NEXT'], 192],
    [[100, 115, 300], ['load state3', 'cachex - -67', 'hover', 'hello', 'NEXT'], 192],
    [[10, 43, 44, 60], ['load state3', 'hover', 'load state5', 'NEXT'], 192],
    [[10, 80, 81], ['load state3', 'hover', 'hello', 'load state5', 'NEXT'], 192],
  ];
  for (const [taps, expected, stands] of cases) {
    const { scene, heard, end } = perform(flight);
    for (let tick = 0; tick < 400; tick++) {
      turnClock(1000 / 30);
      // The question mark matters: once the scene no longer listens, whenTapped is undefined, and
      // the late taps must simply do nothing.
      if (taps.includes(tick)) scene.whenTapped?.();
    }
    assert.deepEqual([heard, scene.frame], [expected, stands], `taps at ${taps}`);
    end();
  }
});

test('every answer is heard, two of them turn the page, even where nothing can be heard; a new tap silences the old one', () => {
  // The keys are milliseconds after the answers have appeared. In the fourth case option4 is cut
  // off after 500 ms, so its `correct` and its NEXT do not come. In the last one a second right
  // answer is heard, but NEXT is not said again.
  const cases: [taps: Record<number, string>, heard: string[]][] = [
    [{}, []],
    [{ 0: 'option1' }, ['option1', 'error']],
    [{ 0: 'option2' }, ['option2', 'correct', 'NEXT']],
    [{ 0: 'option4', 500: 'option3' }, ['option4', 'option3', 'error']],
    [{ 0: 'option3', 3000: 'option4', 9000: 'option2' }, ['option3', 'error', 'option4', 'correct', 'NEXT', 'option2', 'correct']],
  ];
  for (const [taps, expected] of cases) {
    const { scene, heard, end } = perform(question, 5), seen = () => [1, 2, 3, 4].map((number) => scene.find(`option${number}`).own?.alpha);
    turnClock(4900);
    assert.deepEqual([heard, seen()], [[], [0, 0, 0, 0]], 'first the page is read');
    turnClock(3500);
    assert.deepEqual(seen(), [1, 1, 1, 1]);
    // Time goes in steps of 500 ms up to 15 s, so a tap in the cases above has to fall on such a
    // step or it is passed over.
    for (let ms = 0; ms < 15000; ms += 500) {
      if (ms in taps) scene.find(taps[ms]!).whenTapped?.();
      turnClock(500);
    }
    // Sound files are cut down to their bare names; what does not look like a file of Page0, such
    // as NEXT, stays as it is.
    assert.deepEqual(heard.map((sound) => /Page0\/(\w+)\.mp3$/.exec(sound)?.[1] ?? sound), ['narratorQuestion', ...expected]);
    end();
  }
});

test('a tap on Pelko puts him into the rope, once', () => {
  const { scene, heard, end } = perform(turn), hero = scene.find('pelkoClip');
  turnClock(3000);
  assert.equal(scene.frame, 10, 'he waits');
  for (let tap = 0; tap < 3; tap++) {
    hero.whenTapped?.();
    turnClock(1200);
  }
  assert.deepEqual([heard, scene.frame], [['load state3', 'cachex - 14.05', 'NEXT'], 92]);
  end();
});
