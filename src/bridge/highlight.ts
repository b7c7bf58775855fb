/** The tap invitation: what wants to be tapped pulses white. */
import { stopSounds } from '../sound/index.ts';
import { type Actor, everyTick, later } from '../stage/index.ts';
import { PG_SkipOtherHighlight } from './narration.ts';

const hold = 25, fade = 450, half = hold + fade; // milliseconds
const pulses = new Map<Actor, { end: () => void; x: number | undefined }>();

/** How white it is at that moment: washed out, back to normal, and out again. */
const whiteness = (ms: number): number => 0.5 * Math.min(1, Math.abs(half - (ms % (2 * half))) / fade);

/** Nothing of it is ever cut off. `x` is where it begins, for whoever looks for a fault. */
export function highlight(clip: Actor, x?: number): void {
  pulses.get(clip)?.end();
  clip.awake = true;
  pulses.set(clip, { x, end: everyTick((passed) => { clip.wash = whiteness(passed); }) });
}

export function unhighlight(clip: Actor): void {
  const pulse = pulses.get(clip);
  pulse?.end();
  clip.wash = 0;
  if (pulse?.x !== undefined) console.log(`cachex - ${pulse.x}`);
}

export function endPulses(): void {
  for (const { end } of pulses.values()) end();
  pulses.clear();
}

/** As the app asks for it: with a whole rectangle. */
export function delayHighlight(clip: Actor, x: number, _y: number, _w: number, _h: number, delay = 0): void {
  later(delay, () => highlight(clip, x));
}

interface Invitation {
  tap?: Actor; // who takes it: the whole scene, where nobody is named
  pulsing?: Actor; // whose pulse it ends: that of the one who is tapped, where nobody is named
  again?: true; // every tap counts, not only the first
  says?: 'goto'; // what the console hears where every tap counts, and on some other pages, too; elsewhere it is 'load'
}

/** A tap, whenever it comes, ends the pulse and plays the scene on from the label. */
export function inviteTap(scene: Actor, label: string, { tap = scene, pulsing = tap, again, says = again && 'goto' }: Invitation = {}): void {
  tap.whenTapped = () => {
    if (again) stopSounds(); // a line that begins anew is not heard twice
    else tap.whenTapped = undefined;
    console.log(`${says ?? 'load'} ${label}`);
    PG_SkipOtherHighlight();
    unhighlight(pulsing);
    scene.play(label);
  };
}
