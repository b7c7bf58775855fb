/** Pelko shares his grapes. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Anim0 } from '../src/pages/ModuleStory3c/library.ts';
import { registerSound, sounding } from '../src/sound/index.ts';
import { Actor } from '../src/stage/index.ts';
import { listen, run } from './rehearsal.ts';

test('Miss Rosa and Pelko say it again for every tap, one voice at a time, until everybody has grapes', ({ mock }) => {
  const heard = listen(), scene = new Actor(Anim0), rosa = scene.find('teacher1Clip'), pelko = scene.find('pelkoClip');
  const on = () => scene.children.map(({ actor }) => actor);
  mock.method(console, 'log', () => {});
  for (const sound of ['speech1', 'speech2', 'speech3', 'pelkoJump1', 'bling']) registerSound(sound, sound);

  // The rows are one continuous run, not separate cases: each starts on the frame to which the tap
  // before it led. So 414 can come after 675, because that tap on Rosa had led back to 49.
  const steps: [until: number, tapped: Actor, leadsTo: number][] = [
    [39, rosa, 49], [60, rosa, 49], [300, rosa, 49], [414, rosa, 49], [414, pelko, 434], [600, pelko, 434], [675, rosa, 49], [414, pelko, 434],
  ];
  for (const [until, tapped, leadsTo] of steps) {
    run(scene, until);
    assert.ok(on().includes(tapped));
    tapped.whenTapped?.();
    // Checked before the next tick: the tap itself moves the scene and silences the old voice, and
    // the new one has not begun yet.
    assert.deepEqual([scene.frame, sounding().length], [leadsTo, 0]);
  }
  run(scene, 676);
  assert.ok(!on().includes(rosa) && !on().includes(pelko), 'now they eat');
  run(scene, 717);
  // The scene must stay on 717 however long one waits, and NEXT must be the last thing heard.
  for (let i = 0; i < 60; i++) scene.tick();
  assert.deepEqual([scene.frame, heard.slice(-4)], [717, ['speech3', 'pelkoJump1', 'bling', 'NEXT']]);
});
