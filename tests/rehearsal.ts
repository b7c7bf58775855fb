/** For scenes that play without a browser. */
import assert from 'node:assert/strict';
import { beginAnew } from '../src/bridge/index.ts';
import type { Actor } from '../src/stage/index.ts';

export const near = (found: number | undefined, stated: number) => assert.ok(Math.abs((found ?? NaN) - stated) < 0.006, `${found}, not ${stated}`);
export const run = (actor: Actor, until: number) => { while (actor.frame < until) actor.tick(); };

let heard: string[] = [];

/** A loudspeaker that never comes on: the page gives it up after two seconds of its clock, and goes on. */
class Speaker extends EventTarget {
  currentTime = 0;
  volume = 1;
  constructor(private readonly file: string) { super(); }
  async play() { if (this.volume > 0) heard.push(this.file); }
  pause() {}
  load() {}
}

/** Begins a page anew, and takes the places of its host and its loudspeakers: returns the actions and sound files that they get. */
export function listen(): string[] {
  beginAnew();
  heard = [];
  Object.assign(globalThis, { window: { invokeHostAction: (action: string) => heard.push(action), parent: {} }, document: { querySelectorAll: () => [] }, Audio: Speaker });
  return heard;
}
