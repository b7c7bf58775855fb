/** Moves that go by the clock instead of a timeline. */
import type { Actor } from './actor.ts';
import type { Pose } from './role.ts';
import { everyTick } from './ticker.ts';

/** How far a move has come when this part of its time has passed. */
export type Ease = (t: number) => number;
export const arriving: Ease = (t) => t * (2 - t);
export const wave: Ease = (t) => 0.5 - Math.cos(Math.PI * t) / 2;
export const inOut = (power: number): Ease => (t) => (t < 0.5 ? 0.5 * (2 * t) ** power : 1 - 0.5 * (2 - 2 * t) ** power);
/** Swings past its end and back. */
export const springy: Ease = (t) => (t && t < 1 ? 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1 : t);

/** Calls with 0 to 1 while the time passes; returns how to stop it. */
export function during(ms: number, ease: Ease, step: (way: number) => void, then?: () => void): () => void {
  const stop = everyTick((passed) => {
    const t = passed < ms ? passed / ms : 1;
    if (t === 1) stop();
    step(ease(t));
    if (t === 1) then?.();
  });
  return stop;
}

const running = new WeakMap<Actor, Map<string, () => void>>();

/** Moves one property of an actor from where a script last left it. A later move of the same property takes over. */
export function glide(actor: Actor, what: 'x' | 'y' | 'turn' | 'alpha' | 'scale', to: number, ms: number, ease: Ease = arriving, then?: () => void): void {
  const moves = running.get(actor) ?? new Map<string, () => void>();
  running.set(actor, moves);
  moves.get(what)?.();
  const now = actor.own?.[what] ?? (what === 'alpha' || what === 'scale' ? 1 : 0), from = typeof now === 'number' ? now : now[0];
  moves.set(what, during(ms, ease, (way) => {
    const value = from + (to - from) * way;
    actor.own = { ...actor.own, [what]: what === 'scale' ? [value, value] : value } as Partial<Pose>;
  }, then));
}
