/** Pelko gets a star, loses his temper over a pen, and spins like a toy. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Anim as award } from '../src/pages/ModuleStory4a/library.ts';
import { Anim1 as anger, TableGroup } from '../src/pages/ModuleStory4b/library.ts';
import { Page0 as windUp } from '../src/pages/ModuleStory4d/library.ts';
import { registerSound } from '../src/sound/index.ts';
import { Actor, type Clip, everyTick, turnClock } from '../src/stage/index.ts';
import { listen, near } from './rehearsal.ts';

/** What is heard, and on which frame. A tap at one of these ticks counts if whoever takes it is there to be touched. */
function play(clip: Clip, who: string, taps: readonly number[]): string[] {
  // The heard list doubles as a cursor into said: its length is the index of the next sound not
  // yet noted.
  const said = listen(), heard: string[] = [], scene = new Actor(clip);
  for (let tick = 0; tick < 300; tick++) {
    scene.tick();
    // The tap comes after the tick, on whatever that tick left on stage. Where the named clip is
    // absent or takes no tap, nothing happens.
    if (taps.includes(tick)) scene.children.find(({ cue }) => cue.name === who)?.actor.whenTapped?.();
    // Runs after the tap too, so a sound set off by the tap gets the frame of this same turn.
    while (heard.length < said.length) heard.push(`${scene.frame} ${said[heard.length]}`);
  }
  return heard;
}

test('the star is handed over again as long as it is in Miss Rosa’s hand; the table takes one tap', ({ mock }) => {
  mock.method(console, 'log', () => {});
  for (const sound of ['fanfare', 'speech1', 'hornwav', 'angry', 'table', 'pens']) registerSound(sound, sound);
  const boast = ['71 speech1', '210 NEXT'], rage = ['108 hornwav', '114 angry', '118 table', '141 pens', '200 NEXT'];
  // An empty list also says that the scene waits: without a tap that counts, not even NEXT comes
  // in 300 ticks. After a tap at 30, one at 34 brings the fanfare again, one at 36 does not.
  const cases: [clip: Clip, who: string, taps: number[], heard: string[]][] = [
    [award, 'awardClip', [10, 20], []],
    [award, 'awardClip', [30, 36, 60], ['40 fanfare', ...boast]],
    [award, 'awardClip', [30, 34], ['40 fanfare', '40 fanfare', ...boast]],
    [anger, 'tableClip', [20, 48], []],
    [anger, 'tableClip', [60, 61, 62, 90], rage],
  ];
  for (const [clip, who, taps, expected] of cases) assert.deepEqual(play(clip, who, taps), expected, `taps at ${taps}`);
});

test('nobody sees the table come apart', () => {
  // Without its scripts the scene only shows what lies on a frame, and the spread leaves the
  // shared clip untouched.
  const scene = new Actor({ ...anger, scripts: {} }), group = new Actor(TableGroup);
  scene.goTo(55);
  // The whole table must be fetched before the scene moves on to frame 56, where the loose pieces
  // are its first children, in the group's order.
  const [whole] = scene.children, pieces = group.children;
  scene.goTo(56);
  for (const [i, { cue, x, y, turn, pin }] of pieces.entries()) {
    const loose = scene.children[i]!;
    assert.deepEqual([loose.cue.part, loose.turn, loose.pin], [cue.part, turn, pin]);
    // Position minus pin is where the table's own zero point lies. With the table at 300, its pin
    // at 40 and a piece at 25, the loose piece belongs at 285.
    near(loose.x, whole!.x - whole!.pin[0] + x);
    near(loose.y, whole!.y - whole!.pin[1] + y);
  }
});

test('no arrow is seen over spinning Pelko, even if it was still coming when he was tapped', ({ mock }) => {
  mock.method(console, 'log', () => {});
  listen();
  const page = new Actor(windUp), arrow = () => page.find('instructionBtn').own!.alpha!;
  everyTick(() => page.tick());
  turnClock(400);
  // The arrow has to be half faded in here, or the zeros below would prove nothing about one still
  // coming.
  assert.ok(arrow() > 0.5 && arrow() < 1, `${arrow()}`);
  page.find('pelkoClip').whenTapped!();
  const painted = [1, 2, 3].map(() => { turnClock(34); return arrow(); }); // a picture a tick, once all have moved
  assert.deepEqual(painted, [0, 0, 0]);
});
