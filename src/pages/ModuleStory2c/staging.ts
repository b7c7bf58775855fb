/** What the feelings game does with its stage: who comes on, and what the sign and the hint button show. */
import { unhighlight } from '../../bridge/index.ts';
import { playSound } from '../../sound/index.ts';
import { type Actor, glide, later, springy } from '../../stage/index.ts';

type Podium = 'hitter0' | 'hitter1' | 'hitter2';
export const podiums: readonly Podium[] = ['hitter0', 'hitter1', 'hitter2']; // from left to right
let onPodiums: Actor[] = [];

const prop = (name: string) => exportRoot.find('page0').find(name);
/** Somebody or something, and its place now: what a script said of it holds over what the rows say. */
function asItStands(holder: Actor, name: string) {
  const child = holder.children.find(({ cue }) => cue.name === name)!;
  return { ...child, ...child.actor.own };
}
const hide = (actor: Actor) => { actor.own = { ...actor.own, alpha: 0 }; };
function hold(actor: Actor, frame: number): void {
  actor.goTo(frame);
  actor.stop();
}

/** Before the game begins: the spotlights are out, and neither a question nor the hint is seen, nor who waits beside the stage. */
export function prepare(show: Actor): void {
  onPodiums = [];
  for (const name of ['spotlightClip', 'question', 'hintBtn']) hide(show.find('page0').find(name));
  for (const { cue, actor } of show.children) if (cue.name && cue.name !== 'page0') hide(actor);
}

/** Somebody appears on a podium, held by the height that his own row tells, unless it is told here. */
export function stand(name: string, podium: Podium, pinY?: number): Actor {
  const { x, y } = asItStands(exportRoot.find('page0'), podium), actor = exportRoot.find(name);
  hold(actor, 0); // here Greta finds out how high she stands
  const { pin } = asItStands(exportRoot, name);
  actor.own = { x, y, pin: pinY ? [pin[0], pinY] : [0, pin[1]], alpha: 0 };
  glide(actor, 'alpha', 1, 500);
  onPodiums.push(actor);
  return actor;
}
export function clearPodiums(): void {
  for (const friend of onPodiums) {
    friend.whenTapped = undefined;
    unhighlight(friend);
    hide(friend);
  }
  onPodiums = [];
}

export const light = (strength: number, ms = 500): void => glide(prop('spotlightClip'), 'alpha', strength, ms);

/** The sign says the name of the show, or a question. */
export function showTitle(): void {
  glide(prop('titleClip'), 'alpha', 1, 100);
  glide(prop('question'), 'alpha', 0, 100);
}
export function showQuestion(number: number): void {
  hold(prop('question'), number);
  glide(prop('question'), 'alpha', 1, 500);
  glide(prop('titleClip'), 'alpha', 0, 500);
}
/** Up and away, by its own height and a little more. */
export function raiseSign(): void {
  for (const name of ['signClip', 'titleClip']) {
    const { actor, y } = asItStands(exportRoot.find('page0'), name);
    actor.own = { ...actor.own, y };
    later(500, () => glide(actor, 'y', y - 209, 2000));
  }
}

/** A button pops up. It fades when it is tapped, and for as long as it is seen it can be tapped again. */
export function offerHint(sound: string): void {
  const button = prop('hintBtn');
  let hint: ReturnType<typeof playSound> | undefined;
  console.log('show hint delay is 750');
  button.own = { alpha: 0, scale: [0.3, 0.3] };
  glide(button, 'alpha', 1, 750, springy);
  glide(button, 'scale', 1, 750, springy);
  button.whenTapped = () => {
    hint?.stop(); // a line that begins anew is not heard twice
    hint = playSound(sound);
    button.own = { ...button.own, alpha: 1 };
    glide(button, 'alpha', 0, 500);
  };
}
export function hideHint(): void {
  const button = prop('hintBtn');
  button.whenTapped = undefined;
  glide(button, 'alpha', 0, 650, springy);
  glide(button, 'scale', 0.3, 650, springy);
}
