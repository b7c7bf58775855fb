/** The sandpit: Pelko dives in, and cannot let go of the rocket. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { KidsMovie, Anim as dive } from '../src/pages/ModuleStory2a/library.ts';
import { PelkoAnim as tug, Pelko1a, Pelko1b, Pelko_Arm_Loop, Page1Anim as snatch } from '../src/pages/ModuleStory2b/library.ts';
import { registerSound } from '../src/sound/index.ts';
import { Actor, type Clip } from '../src/stage/index.ts';
import { listen } from './rehearsal.ts';

/** Plays until the host is asked to turn the page, and a little longer. Whoever takes the tap is tapped again and again. */
function play(clip: Clip, who: string | undefined, tapAt: number) {
  // `said` is the one list that both the host and the loudspeakers write to, so sounds and NEXT
  // stand in it in the order in which they came.
  const scene = new Actor(clip), said = listen(), heard: [frame: number, what: string][] = [], stages: { frame: number; parts: Clip[] }[] = [];
  for (let tick = 0; tick < 260; tick++) {
    scene.tick();
    if (tick >= tapAt) (who ? scene.find(who) : scene).whenTapped?.();
    // Read after the tap, so that what a tap sets off is noted with the frame it happened on.
    // Frames are noted, not ticks: time spent waiting on a frame does not show.
    while (heard.length < said.length) heard.push([scene.frame, said[heard.length]!]);
    stages.push({ frame: scene.frame, parts: scene.children.map(({ cue }) => cue.part) });
  }
  return { scene, heard, stages };
}

test('each scene plays once, however early and often it is tapped', ({ mock }) => {
  mock.method(console, 'log', () => {});
  // File and name are the same here, so the loudspeaker reports the very names that the cases
  // list.
  for (const sound of ['pelkoJump1wav', 'diveIn1wav', 'soundPelkoRocket', 'swipe', 'diveIn1', 'pelkoLaugh1']) registerSound(sound, sound);
  const cases: [clip: Clip, who: string | undefined, heard: [frame: number, what: string][]][] = [
    [dive, 'pelkoClip', [[18, 'pelkoJump1wav'], [44, 'diveIn1wav'], [99, 'NEXT']]],
    [tug, 'pelkoClip', [[25, 'soundPelkoRocket'], [94, 'NEXT']]],
    [snatch, undefined, [[96, 'swipe'], [117, 'diveIn1'], [139, 'pelkoLaugh1'], [195, 'NEXT']]],
  ];
  // Tapping from tick 2 or from tick 40 must lead to the same frames. As the taps go on to the
  // end, a scene that started again would be heard twice.
  for (const [clip, who, expected] of cases) for (const tapAt of [2, 40]) assert.deepEqual(play(clip, who, tapAt).heard, expected);
});

test('when the sand has come down, only his friends are there; then he comes up', ({ mock }) => {
  mock.method(console, 'log', () => {});
  const alone = play(dive, 'pelkoClip', 20).stages.filter(({ frame, parts }) => frame > 53 && parts.every((part) => part === KidsMovie));
  // One entry per tick: each of these six frames appears once, so the scene does not linger there
  // either.
  assert.deepEqual(alone.map(({ frame }) => frame), [54, 55, 56, 57, 58, 59]);
});

test('there is only one rocket; his arms begin to rock while he still falls', ({ mock }) => {
  mock.method(console, 'log', () => {});
  const { stages } = play(snatch, undefined, 5), rockets = [Pelko1a, Pelko1b, Pelko_Arm_Loop];
  // From frame 103 to 123 no rocket is on stage; on the other frames after 58 there is exactly
  // one. Two would mean that one part comes on before the last has gone.
  for (const { frame, parts } of stages) if (frame > 58) assert.equal(parts.filter((part) => rockets.includes(part)).length, frame > 102 && frame < 124 ? 0 : 1, `${frame}`);

  // Without its scripts the scene does not stop for a tap, so it runs straight through to frame
  // 134.
  const scene = new Actor({ ...snatch, scripts: {} }), rocking: number[] = [];
  while (scene.frame < 134) {
    scene.tick();
    if (scene.frame >= 124) rocking.push(scene.children.find(({ cue }) => cue.part === Pelko_Arm_Loop)!.actor.frame);
  }
  // One number for each frame from 124 to 134: the arms jump about up to frame 128, where they
  // show 3, and then go on one by one.
  assert.deepEqual(rocking, [0, 2, 4, 5, 3, 4, 5, 6, 7, 8, 9]);
});
