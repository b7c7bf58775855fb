/** A module's drawings and scenes under their names, for whoever wants to look at one by itself. */
import { Actor, type Clip } from '../stage/index.ts';

export type Symbols = Readonly<Record<string, Clip>>;

export function showcase(symbols: Symbols) {
  const names = new Map(Object.entries(symbols).map(([name, clip]) => [clip, name]));
  return Object.fromEntries(Object.entries(symbols).map(([name, clip]) => [name, class {
    static frames = clip.frames;
    static labels = clip.labels;
    static bounds = clip.space;
    private readonly actor = new Actor({ ...clip, scripts: {} });

    goTo(frame: number | string): void { this.actor.goTo(frame); }
    /** Who is on stage, back to front. */
    get children() {
      return this.actor.children.map(({ cue, actor, ...place }) => ({ symbol: names.get(actor.clip), name: cue.name, ...place }));
    }
  }]));
}
