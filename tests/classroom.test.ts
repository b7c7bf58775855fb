/** Pelko's book turns a page at every tap. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Page0 } from '../src/pages/ModuleStory1b/library.ts';
import { Actor } from '../src/stage/index.ts';

test('every page has its sound; the host hears of the last one before the pet barks, the second time too', ({ mock }) => {
  const heard: (string | undefined)[] = [];
  mock.timers.enable({ apis: ['setTimeout'] }); // nobody waits for the invitation to tap
  Object.assign(globalThis, {
    window: { invokeHostAction: (action: string) => heard.push(action), parent: {} },
    Audio: class extends EventTarget {
      constructor(file: string) { super(); heard.push(file.match(/Page0\/sound(\w+)\.mp3$/)?.[1]); }
      async play() {}
    },
  });
  const page = new Actor(Page0), book = page.find('bookInstance');
  page.tick();
  for (let tap = 1; tap <= 7; tap++) {
    book.whenTapped?.();
    page.tick();
    assert.equal(book.frame, tap % 4);
  }
  assert.deepEqual(heard, ['Ship', 'House', 'NEXT', 'Bark2', 'Planet', 'Ship', 'House', 'NEXT', 'Bark2']);
});
