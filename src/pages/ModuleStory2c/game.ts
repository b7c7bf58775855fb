/**
 * The feelings game: a welcome, six questions, and applause. The host knows which question is asked, and can begin there.
 * What can't be heard is over after a while: so the game always goes on.
 */
import { beginAnew, getUrlVars, HA_Next, HA_SetGameNumber, highlight, unhighlight } from '../../bridge/index.ts';
import { playSound, stopSounds } from '../../sound/index.ts';
import { type Actor, glide, later, springy } from '../../stage/index.ts';

/** Who feels what is asked comes first, then the two others. In this order they turn round. */
const questions = [
  ['frustrated', 'proud', 'disappointed'],
  ['disappointed', 'excited', 'angry'],
  ['angry', 'disappointed', 'scared'],
  ['excited', 'disappointed', 'angry'],
  ['scared', 'excited', 'angry'],
  ['proud', 'disappointed', 'frustrated'],
] as const;
const welcome = -1; // what the host calls the time before the first question
const left = 'hitter0', middle = 'hitter1', right = 'hitter2';

let onPodiums: Actor[] = [], canChoose = false;

const prop = (name: string) => exportRoot.find('page0').find(name);
/** Somebody or something as it stands now. */
function look(holder: Actor, name: string) {
  const child = holder.children.find(({ cue }) => cue.name === name)!;
  return { ...child, ...child.actor.own };
}

function showAndStop(actor: Actor, frame: number): void {
  actor.goTo(frame);
  actor.stop();
}

/** Before the game begins: the spotlights are out, and neither a question nor the hint is seen, nor who waits beside the stage. */
export function prepare(): void {
  for (const name of ['spotlightClip', 'question', 'hintBtn']) hide(prop(name));
  for (const { cue, actor } of exportRoot.children) if (cue.name && cue.name !== 'page0') hide(actor);
}
const hide = (actor: Actor) => { actor.own = { ...actor.own, alpha: 0 }; };

function goTo(number: number): void {
  HA_SetGameNumber(number);
  if (number === welcome) greet();
  else ask(number);
}

function greet(): void {
  prop('spotlightClip').own = { alpha: 1 };
  playSound('intro').whenOver = () => goTo(0);
}

/** While the question is asked, the friends show their backs. */
function ask(number: number): void {
  glide(prop('spotlightClip'), 'alpha', 0, 500);
  showTitle(false, 500);
  hideHint();
  showAndStop(prop('question'), number);
  clearPodiums();
  const free = [left, middle, right], byLot = () => free.splice(Math.floor(Math.random() * free.length), 1)[0]!;
  const friends = questions[number]!.map((feeling) => stand(`kid_${feeling}`, byLot())), [answer] = friends;
  for (const friend of friends) friend.whenTapped = () => {
    if (!canChoose) return;
    if (friend === answer) praise(friend, number);
    else playSound('error');
  };
  stopSounds();
  playSound(`question${number}`).whenOver = () => {
    offerHint(`hint${number}_0`);
    playSound('thinking', -1);
    for (const [i, ms] of [0, 250, 750].entries()) later(ms, () => friends[i]!.play());
    canChoose = true;
  };
}

/** The right one glows, and a second later the next question comes. */
function praise(friend: Actor, number: number): void {
  canChoose = false;
  highlight(friend, -300, -400, 600, 600);
  playSound('correct');
  later(1000, () => (questions[number + 1] ? goTo(number + 1) : applaud()));
}

function applaud(): void {
  console.log('return go to next module');
  showTitle(true, 100);
  hideHint();
  stopSounds();
  playSound('music_mid');
  playSound('outro');
  later(5800, () => { playSound('outroCorrect').whenOver = HA_Next; });
  clearPodiums();
  glide(prop('spotlightClip'), 'alpha', 0.5, 500);
  for (const name of ['signClip', 'titleClip']) raise(name);
  stand('outro1', left, -138.2);
  stand('outro2', middle, -158.2);
  stand('outro3', right, -138.2);
}

/** Up and away, by the height of the sign. */
function raise(name: string): void {
  const { actor, y } = look(exportRoot.find('page0'), name);
  actor.own = { ...actor.own, y };
  later(500, () => glide(actor, 'y', y - 209, 2000));
}

/** Somebody appears on a podium; how high he stands there, he knows himself, unless it is said. */
function stand(name: string, podium: string, height?: number): Actor {
  const { x, y } = look(exportRoot.find('page0'), podium), { actor, pin } = look(exportRoot, name);
  showAndStop(actor, 0);
  actor.own = { x, y, pin: height ? [pin[0], height] : [0, pin[1]], alpha: 0 };
  glide(actor, 'alpha', 1, 500);
  onPodiums.push(actor);
  return actor;
}
function clearPodiums(): void {
  for (const friend of onPodiums) {
    friend.whenTapped = undefined;
    unhighlight(friend);
    hide(friend);
  }
  onPodiums = [];
}

/** The name of the show, or the question. */
function showTitle(yes: boolean, ms: number): void {
  glide(prop('titleClip'), 'alpha', Number(yes), ms);
  glide(prop('question'), 'alpha', Number(!yes), ms);
}

function offerHint(sound: string): void {
  const button = prop('hintBtn');
  button.own = { alpha: 0, scale: [0.3, 0.3] };
  glide(button, 'alpha', 1, 750, springy);
  glide(button, 'scale', 1, 750, springy);
  button.whenTapped = () => {
    playSound(sound);
    button.own = { ...button.own, alpha: 1 };
    glide(button, 'alpha', 0, 500);
  };
}
function hideHint(): void {
  const button = prop('hintBtn');
  button.whenTapped = undefined;
  glide(button, 'alpha', 0, 650, springy);
  glide(button, 'scale', 0.3, 650, springy);
}

/** Begins the game, anew if need be. Only a text can ask for question 0: the number says nothing. What is no question is the welcome. */
function HA_InitGame(wish?: number | string): void {
  beginAnew();
  exportRoot.dismiss();
  exportRoot.goTo(0);
  onPodiums = [];
  canChoose = false;
  goTo(wish && questions[Number(wish)] ? Number(wish) : welcome);
}

function getGameNumber(address?: string): string | undefined {
  const { game } = getUrlVars(address);
  console.log(`game number ${game}`);
  return game;
}

/** The host may call them, too. */
Object.assign(globalThis, { getGameNumber, HA_InitGame, HA_InitGameOnPageLoad: () => HA_InitGame(getGameNumber()) });
