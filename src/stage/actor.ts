/** Actors play clips, frame by frame. Painting is the stage's affair, so this needs no browser. */
import type { Clip, Cue, Paint, Picture, Row } from './clip.ts';
import { type Child, type Pose, Role } from './role.ts';

/** Gives every part its actor, and rows of one name the same one. */
function call(rows: readonly Row[]): (Paint | Picture | Role)[] {
  const named = new Map<string | undefined, Actor>();
  return rows.map((row) => {
    if (!('part' in row)) return row;
    const actor = named.get(row.name) ?? new Actor(row.part);
    if (row.name) named.set(row.name, actor);
    return new Role(row, actor);
  });
}

/** A clip on stage, with a playhead of its own. */
export class Actor {
  frame = 0;
  playing = true;
  /** What a script says of its place; it holds over what the rows say. */
  own?: Partial<Pose>;
  /** How far it is washed out with white, 0 to 1. */
  wash = 0;
  /** Set on someone whose row says `still`, it lets him move all the same. */
  awake = false;
  /** Called for a tap on anything drawn of it. */
  whenTapped?: () => void;
  /** Shows a mouse that it can be pressed. */
  pressable = false;
  private entering = true; // the next tick shows the frame it stands on
  private ticking = false;
  private told = false; // that frame's script has run
  private company?: readonly (Paint | Picture | Role)[];
  private shown?: readonly (Paint | Picture | Child)[];

  constructor(readonly clip: Clip) {}

  /** Called together when first needed: a drawing that nobody sees is never drawn. */
  private get cast(): readonly (Paint | Picture | Role)[] {
    this.company ??= call(this.clip.rows());
    return this.company;
  }

  /** What there is to paint now, back to front. */
  get rows(): readonly (Paint | Picture | Child)[] {
    this.shown ??= this.cast.map((row) => (row instanceof Role ? row.at(this.frame) : row)).filter((row) => row !== undefined);
    return this.shown;
  }
  get children(): Child[] {
    return this.rows.filter((row) => 'actor' in row);
  }
  /** The part of that name, also while it is off stage. */
  find(name: string): Actor {
    for (const row of this.cast) if (row instanceof Role && row.cue.name === name) return row.actor;
    throw new Error(`Nobody here is called ${name}`);
  }
  /** Whether that one is on stage here. */
  shows(actor: Actor): boolean {
    return this.children.some((child) => child.actor === actor);
  }

  /** From now on others play its parts, and its frame's script runs anew. */
  dismiss(): void {
    this.company = this.shown = undefined;
    this.told = false;
  }
  stop(): void { this.playing = false; }
  play(where?: number | string): void {
    this.playing = true;
    if (where !== undefined) this.goTo(where);
  }
  /** The frame of a number or a label; what does not exist is the first frame. */
  frameAt(where: number | string): number {
    const frame = this.clip.labels[where] ?? Number(where);
    return Number.isInteger(frame) && frame >= 0 && frame < this.clip.frames ? frame : 0;
  }
  goTo(where: number | string): void {
    this.arrive(this.frameAt(where));
    this.entering ||= !this.ticking; // after a tap's jump the next tick shows where it led
  }

  /** The first tick shows the frame it stands on, every later one moves on; then the parts inside have their turn. */
  tick(frame: number | 'runs' = 'runs', { once, still }: Partial<Cue> = {}): void {
    const rests = still && !this.awake;
    if (rests && !this.entering) return;
    const last = this.clip.frames - 1, following = this.frame < last ? this.frame + 1 : once ? last : 0;
    const next = this.entering || !this.playing ? this.frame : following;
    this.entering = false;
    this.ticking = true;
    if (frame === 'runs') this.arrive(next);
    else this.stand(frame);
    for (const child of this.children) child.actor.tick(child.frame, rests ? { still } : child.cue); // nor does it move when it comes on again
    this.ticking = false;
  }

  private arrive(frame: number): void {
    if (this.told && frame === this.frame) return;
    this.stand(frame);
    this.told = true;
    this.clip.scripts[frame]?.(this);
  }
  private stand(frame: number): void {
    if (frame === this.frame) return;
    const before = new Set(this.children.map(({ actor }) => actor));
    this.frame = frame;
    this.shown = undefined;
    for (const { actor } of this.children) if (!before.has(actor)) actor.enter();
  }
  /** Whoever comes on begins anew; but a clip of one frame runs its script only once. */
  private enter(): void {
    this.stand(0);
    this.playing = this.entering = true;
    this.told &&= this.clip.frames === 1;
  }
}
