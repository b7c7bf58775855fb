/** Pelko and the grapes. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Anim2, eatingLoopGraphic, Girl01_Body_Front, Pelko2, PelkuLanded } from '../src/pages/ModuleStory3a2/library.ts';
import { Anim3 } from '../src/pages/ModuleStory3a3/gretaSpeaks.ts';
import { Anim4 } from '../src/pages/ModuleStory3a4/gretaGoes.ts';
import { Anim5 } from '../src/pages/ModuleStory3a5/rosaAsks.ts';
import { registerSound } from '../src/sound/index.ts';
import { Actor, type Clip } from '../src/stage/index.ts';
import { listen, near, run } from './rehearsal.ts';

test('a tap, and Pelko flies over everybody; the others make room, and he eats until the page is turned', ({ mock }) => {
  // The tap handler is looked up at each tap, for at frame 69 Pelko has none yet and at 70 he has.
  const heard = listen(), scene = new Actor(Anim2), pelko = scene.find('pelkoClip'), tap = () => pelko.whenTapped?.();
  const on = (part: Clip) => scene.children.find((child) => child.cue.part === part);
  // Log lines are silenced here and not collected, so the list at the end holds sounds and host
  // actions alone.
  mock.method(console, 'log');
  for (const sound of ['hover3wav', 'oh', 'wow', 'gasp', 'munching1']) registerSound(sound, sound);

  run(scene, 69);
  assert.equal(pelko.whenTapped, undefined, 'he still waits for his turn');
  run(scene, 70);
  tap();
  run(scene, 80);
  // The tap at frame 80 throws the scene back to 77, so part of the way is played twice; still
  // every sound may stand in the list only once.
  tap();
  assert.equal(scene.frame, 77, 'another tap, and he crouches once more');

  run(scene, 107);
  near(on(Pelko2)?.x, 501.35);
  near(on(Girl01_Body_Front)?.x, 715.2);
  run(scene, 141);
  assert.ok(on(PelkuLanded) && !on(Pelko2));
  near(on(Girl01_Body_Front)?.x, 886.35);
  run(scene, 247);
  assert.equal(on(eatingLoopGraphic)?.actor.frame, 11);
  // 16 ticks leave the scene at 247 and must find the eating loop at 11 again, the frame it had
  // before.
  for (let i = 0; i < 16; i++) scene.tick();
  assert.deepEqual([scene.frame, on(eatingLoopGraphic)?.actor.frame], [247, 11], 'he goes on eating');
  assert.deepEqual(heard, ['hover3wav', 'oh', 'wow', 'gasp', 'munching1', 'NEXT']);
});

// Each row makes a test: its title, the clip, the child that takes the tap, the frame where the
// scene waits, the sounds that follow, and the last frame.
for (const [what, clip, who, waits, said, ends] of [
  ['Greta speaks', Anim3, 'girlClip', 14, ['speech11'], 171],
  ['Greta goes', Anim4, 'girlClip', 16, [], 32],
  ['Miss Rosa asks', Anim5, 'teacherClip', 17, ['speech1', 'speech2', 'speech3'], 473],
] as const) test(`${what} at one tap, and the page is done`, ({ mock }) => {
  const heard = listen(), scene = new Actor(clip), tap = () => scene.children.find(({ cue }) => cue.name === who)?.actor.whenTapped?.();
  mock.method(console, 'log', (line: string) => heard.push(line));
  for (const sound of said) registerSound(sound, sound);
  run(scene, waits);
  for (let i = 0; i < 9; i++) scene.tick();
  assert.equal(scene.frame, waits, 'nothing goes on by itself');
  tap();
  // Two more taps, four frames before the end and at the end, must change nothing: a second NEXT
  // in the list or another frame would fail. For Greta's speech they come at 167 and 171.
  run(scene, ends - 4);
  tap();
  run(scene, ends);
  tap();
  assert.deepEqual([heard, scene.frame], [['goto state3', ...said, 'NEXT'], ends]);
});
