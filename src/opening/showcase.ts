/** A module's drawings and scenes under their names, for whoever wants to look at one by itself. */
import { Actor, type Clip } from '../stage/index.ts';

export type Symbols = Readonly<Record<string, Clip>>;

export function showcase(symbols: Symbols) {
  const names = new Map(Object.entries(symbols).map(([name, clip]) => [clip, name]));
  /** A shut eye is an eye with a line on it: where something is painted over a part, the part gives the whole its name. */
  const nameOf = (clip: Clip) => names.get(clip) ?? clip.rows().map((row) => ('part' in row && row.x === undefined ? names.get(row.part) : undefined)).find(Boolean);
  return Object.fromEntries(Object.entries(symbols).map(([name, clip]) => [name, class {
    static frames = clip.frames;
    static labels = clip.labels;
    static bounds = clip.space;
    private readonly actor = new Actor({ ...clip, scripts: {} });

    goTo(frame: number | string): void { this.actor.goTo(frame); }
    /** Who is on stage, back to front. */
    get children() {
      return this.actor.children.map(({ cue, actor, ...place }) => ({ symbol: nameOf(actor.clip), name: cue.name, ...place }));
    }
  }]));
}
