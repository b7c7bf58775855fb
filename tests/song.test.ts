/** The song about sharing. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ModuleStory3b } from '../src/pages/ModuleStory3b/library.ts';
import { registerSound } from '../src/sound/index.ts';
import { Actor, everyTick, turnClock } from '../src/stage/index.ts';
import { listen } from './rehearsal.ts';

/**
 * The loudspeakers of the rehearsal do not come on, and a page gives them up after two seconds.
 * That wait is added wherever a song is to begin.
 */
const patience = 2000; // milliseconds

test('it can be sung again and again, also by a child who taps while the button still grows', ({ mock }) => {
  mock.method(console, 'log', () => {});
  registerSound('song', 'song');
  const heard = listen(), book = new Actor(ModuleStory3b), page = book.find('page'), button = page.find('replayBtn');
  Object.assign(globalThis, { exportRoot: book });
  const end = everyTick(() => book.tick()), seen = () => button.own?.alpha ?? 1;
  turnClock(43000 + patience); // nothing comes on here: they wait for it, but not for ever
  assert.deepEqual([heard, seen(), button.whenTapped], [['song'], 0, undefined]);
  turnClock(1150);
  // The first pause taps the button as soon as it listens, the last one when it has long been
  // there.
  for (const pause of [0, 100, 5000]) {
    turnClock(pause);
    assert.ok(button.whenTapped);
    button.whenTapped();
    // The tap shows the button in full at once, even if it was still fading in; within 400 ms it
    // is gone and deaf.
    assert.equal(seen(), 1);
    turnClock(400);
    assert.deepEqual([seen(), button.whenTapped], [0, undefined]);
    turnClock(42000 + patience);
    assert.equal(seen(), 0, 'while they sing');
    turnClock(2000); // and there it is again
  }
  // The song is heard four times, but NEXT comes after the first time alone: singing again must
  // not turn the page twice.
  assert.deepEqual(heard, ['song', 'NEXT', 'song', 'song', 'song']);
  end();
});
