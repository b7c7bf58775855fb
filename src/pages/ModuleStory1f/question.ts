/** How does he ask? The narrator wants to know, and four answers come up round Pelko. Two of them open the game for him. */
import { HA_Next, PG_ButtonBounceAnimation, PG_PlayAudio, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { type Actor, clip, drawing, glide, later } from '../../stage/index.ts';
import { Option1, Option2, Option3, Option4 } from './answers.ts';
import { skippingAnimation } from './game.ts';
import { Girl } from './girls.ts';
import { Pelko1 } from './waiting.ts';
import { question, sentences } from './words.ts';

export const HitAreaClip = guide([0, 0, 30.1, 30.1]);
export const Text1 = drawing([48, 39, 461.8, 30.5], () => [['#FEE974', question]]);

export const Anim = clip({
  frames: 63,
  space: [0, 0, 1000.4, 685.7],
  labels: { state1: 0, state2: 15, state3: 34, safetyState: 50 },
  rows: [
    { part: skippingAnimation, on: '0-61', x: 42.75, y: 623.95, pin: [4.9, 360.4], scale: 0.8784, skew: [0, 0.1712] },
    { part: Pelko1, on: '0-61', x: 802.6, y: 491.8, pin: [75.2, 115.3] },
    { part: Girl, on: '0-61', x: 902.3, y: 480.15, pin: [124.8, 119.4] },
    { part: Text1, on: '15-61', x: 367.5, y: 140.5, pin: [300.5, 20.5], alpha: 0, moves: { '15-21': { alpha: 1, ease: 'out' } } },
  ],
  scripts: { 0: (scene) => scene.stop(), 51: (scene) => scene.stop() },
});

const sound = (name: string) => `../audio/ModuleStory1f/Page0/${name}.mp3`;

/** A tap lets an answer be heard, and cuts off whatever is heard before. After a right one the page is done. */
function letChoose(answer: Actor, number: number, right: boolean): void {
  answer.whenTapped = () => {
    PG_ButtonBounceAnimation(answer);
    PG_PlayAudio(sound(`option${number}`), false, true, 0.45, () => {
      PG_PlayAudio(sound(right ? 'correct' : 'error'), false, true, 0.45);
      if (right) HA_Next();
    });
  };
}

/** One after the other they fade in; whoever is seen can be tapped already. */
function appear([next, ...others]: readonly Actor[]): void {
  if (next) glide(next, 'alpha', 1, 500, (t) => t, () => appear(others));
}

export const Page0 = clip({
  space: [38.5, 31.9, 961.9, 653.8],
  rows: [
    { part: Anim, name: 'anim', x: 372.2, y: 267.1, pin: [372.2, 267.1] },
    { part: Option2, name: 'option2', x: 699, y: 243.2 },
    { part: Option1, name: 'option1', x: 626.25, y: 352.2 },
    { part: Option3, name: 'option3', x: 790.95, y: 144.55 },
    { part: Option4, name: 'option4', x: 902, y: 245.2 },
    ['#FFFFFF', sentences],
    { part: HitAreaClip, x: 115, y: 32, scale: [19.2783, 5.5762] },
  ],
  scripts: {
    0: (page) => {
      const scene = page.find('anim'), answers = ['option1', 'option2', 'option3', 'option4'].map((name) => page.find(name));
      for (const [i, answer] of answers.entries()) {
        answer.own = { alpha: 0 };
        letChoose(answer, i + 1, i === 1 || i === 3);
      }
      PG_ReadOrHighlight(() => {
        scene.play('state2');
        PG_PlayAudio(sound('narratorQuestion'), false, false, 0.75);
        later(1233, () => appear(answers)); // a second after the question can be read
      });
    },
  },
});
