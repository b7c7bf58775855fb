/** Pelko and the grapes. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Anim2, eatingLoopGraphic, Girl01_Body_Front, Pelko2, PelkuLanded } from '../src/pages/ModuleStory3a2/library.ts';
import { registerSound } from '../src/sound/index.ts';
import { Actor, type Clip } from '../src/stage/index.ts';
import { listen, near, run } from './rehearsal.ts';

test('a tap, and Pelko flies over everybody; the others make room, and he eats until the page is turned', ({ mock }) => {
  const heard = listen(), scene = new Actor(Anim2), pelko = scene.find('pelkoClip'), tap = () => pelko.whenTapped?.();
  const on = (part: Clip) => scene.children.find((child) => child.cue.part === part);
  mock.method(console, 'log');
  for (const sound of ['hover3wav', 'oh', 'wow', 'gasp', 'munching1']) registerSound(sound, sound);

  run(scene, 69);
  assert.equal(pelko.whenTapped, undefined, 'he still waits for his turn');
  run(scene, 70);
  tap();
  run(scene, 80);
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
  for (let i = 0; i < 16; i++) scene.tick();
  assert.deepEqual([scene.frame, on(eatingLoopGraphic)?.actor.frame], [247, 11], 'he goes on eating');
  assert.deepEqual(heard, ['hover3wav', 'oh', 'wow', 'gasp', 'munching1', 'NEXT']);
});
