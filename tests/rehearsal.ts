/** For scenes that play without a browser. */
import assert from 'node:assert/strict';
import type { Actor } from '../src/stage/index.ts';

export const near = (found: number | undefined, stated: number) => assert.ok(Math.abs((found ?? NaN) - stated) < 0.006, `${found}, not ${stated}`);
export const run = (actor: Actor, until: number) => { while (actor.frame < until) actor.tick(); };

/** Takes the places of the host and the loudspeakers: returns the actions and the sound files that they get. */
export function listen(): string[] {
  const heard: string[] = [];
  Object.assign(globalThis, {
    window: { invokeHostAction: (action: string) => heard.push(action), parent: {} },
    Audio: class extends EventTarget { constructor(file: string) { super(); heard.push(file); } async play() {} },
  });
  return heard;
}
