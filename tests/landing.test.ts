/** The landing, from the empty sky to the shut door, with one tap. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { GlassClose, GlassOpen, Pelko_Bounce_run, Pelko_Ship_New, spaceship, spaceshipAnim, TouchHere } from '../src/pages/ModuleStory1a/library.ts';
import { registerSound } from '../src/sound/index.ts';
import { Actor, type Child, type Clip } from '../src/stage/index.ts';
import { listen, near, run } from './rehearsal.ts';

/**
 * A part that is not on stage fails the test here, so the checks below can use the child without
 * asking.
 */
const on = (actor: Actor, part: Clip): Child => actor.children.find((child) => child.cue.part === part) ?? assert.fail('not on stage');

test('the ship glides from side to side, frame by frame', () => {
  const ship = new Actor(spaceship);
  const right = [
    -1.45, -0.65, 1.76, 5.77, 11.39, 18.61, 27.44, 37.87, 49.91, 63.55,
    75.9, 86.95, 96.7, 105.15, 112.3, 118.15, 122.7, 125.95, 127.9, 128.55,
  ];
  // The first 20 frames are compared one by one. After frame 39 the next tick must bring the first
  // value back, -1.45, so the glide is a round of 40 frames.
  for (const x of right) {
    ship.tick();
    near(ship.children[0]?.x, x);
  }
  run(ship, 39);
  near(ship.children[0]?.x, 0.75);
  ship.tick();
  near(ship.children[0]?.x, -1.45);
});

test('the landing plays from the first frame to the last, with one tap', ({ mock }) => {
  const heard = listen(), scene = new Actor(spaceshipAnim), ship = scene.find('spaceshipClip');
  const tap = () => scene.whenTapped?.();
  // Log lines go into the same list as sounds and host actions, so the last check also proves
  // their order among each other.
  mock.method(console, 'log', (line: string) => heard.push(line));
  registerSound('bump.mp3', 'shipLandwav');

  run(scene, 133);
  assert.deepEqual(heard, ['bump.mp3']);
  assert.equal(on(scene, spaceship).actor.frame, 4);
  run(scene, 143);
  near(on(scene, Pelko_Ship_New).scale[1], 1.028);
  run(scene, 157);
  assert.equal(scene.whenTapped, undefined, 'before it has landed nobody listens');

  run(scene, 158);
  // 45 ticks leave the scene at 158, while the pointer, a round of 20 frames, goes twice round and
  // stands at 5.
  for (let i = 0; i < 45; i++) scene.tick();
  assert.equal(scene.frame, 158, 'it waits');
  assert.equal(on(scene, TouchHere).actor.frame, 45 % 20, 'the pointer goes on bobbing');
  tap();
  // The first tick after the tap must show 188 with the dome at its frame 0; from there both count
  // together, up to 196 and 8.
  for (let i = 0; i < 9; i++) {
    scene.tick();
    assert.deepEqual([scene.frame, on(scene, GlassOpen).actor.frame], [188 + i, i], 'the dome opens whole');
  }

  run(scene, 212);
  near(on(scene, Pelko_Bounce_run).turn, 0);
  // The tick comes after each check, because at 212 the closing dome already stands at its frame
  // 0.
  for (let i = 0; i < 9; i++, scene.tick()) assert.equal(on(scene, GlassClose).actor.frame, i);
  assert.equal(on(scene, Pelko_Ship_New).actor, ship, 'the same ship comes back');
  tap();
  run(scene, 341);
  scene.tick();
  assert.deepEqual(heard, ['bump.mp3', 'load state4', 'cachex - 0', 'NEXT']);
});
