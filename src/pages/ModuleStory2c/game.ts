/**
 * The feelings game: a welcome, six questions, and applause. The host knows which question is asked, and can begin there.
 * What can't be heard is over after a while: so the game always goes on.
 */
import { beginAnew, getUrlVars, HA_Next, HA_SetGameNumber, highlight } from '../../bridge/index.ts';
import { playSound, stopSounds } from '../../sound/index.ts';
import { type Actor, later } from '../../stage/index.ts';
import { clearPodiums, hideHint, light, offerHint, podiums, prepare, raiseSign, showQuestion, showTitle, stand } from './staging.ts';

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
let canChoose = false;

function goTo(number: number): void {
  HA_SetGameNumber(number);
  if (number === welcome) greet();
  else ask(number);
}

function greet(): void {
  light(1, 0);
  playSound('intro').whenOver = () => goTo(0);
}

/** While the question is asked, the friends show their backs. */
function ask(number: number): void {
  canChoose = false;
  light(0);
  showQuestion(number);
  hideHint();
  clearPodiums();
  const free = [...podiums], byLot = () => free.splice(Math.floor(Math.random() * free.length), 1)[0]!;
  const friends = questions[number]!.map((feeling) => stand(`kid_${feeling}`, byLot()));
  for (const friend of friends) friend.whenTapped = () => {
    if (canChoose) choose(friend, friend === friends[0], number);
  };
  stopSounds();
  playSound(`question${number}`).whenOver = () => {
    offerHint(`hint${number}_0`);
    playSound('thinking', -1);
    for (const [i, ms] of [0, 250, 750].entries()) later(ms, () => friends[i]!.play());
    canChoose = true;
  };
}

/** The right one glows, and a second later the game goes on. */
function choose(friend: Actor, right: boolean, number: number): void {
  playSound(right ? 'correct' : 'error');
  if (!right) return;
  canChoose = false;
  highlight(friend, -300);
  later(1000, () => (questions[number + 1] ? goTo(number + 1) : applaud()));
}

function applaud(): void {
  console.log('return go to next module');
  stopSounds();
  playSound('music_mid');
  playSound('outro');
  later(5800, () => { playSound('outroCorrect').whenOver = HA_Next; });
  hideHint();
  clearPodiums();
  light(0.5);
  showTitle();
  raiseSign();
  stand('outro1', 'hitter0', -138.2);
  stand('outro2', 'hitter1', -158.2);
  stand('outro3', 'hitter2', -138.2);
}

/** Begins the game, anew if need be. What is no question is the welcome, and so is the number 0: for the first question the host says '0'. */
function HA_InitGame(wish?: number | string): void {
  beginAnew();
  exportRoot.dismiss();
  exportRoot.goTo(0);
  goTo(wish && questions[Number(wish)] ? Number(wish) : welcome);
}

function getGameNumber(address?: string): string | undefined {
  const { game } = getUrlVars(address);
  console.log(`game number ${game}`);
  return game;
}

/** The stage is set; from now on the host may begin. */
export function openShow(show: Actor): void {
  prepare(show);
  Object.assign(globalThis, { getGameNumber, HA_InitGame, HA_InitGameOnPageLoad: () => HA_InitGame(getGameNumber()) });
}
