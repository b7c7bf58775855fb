/** The sounds of the feelings game. Every page knows them by name; none is loaded before it is played. */
import { registerSound } from '../sound/index.ts';

const each = (name: (question: number) => string) => Object.fromEntries(Array.from({ length: 6 }, (_, question) => [name(question), name(question)]));

const files = {
  intro: 'intro',
  ...each((question) => `question${question}`),
  outro: 'outro',
  music_mid: 'music_mid',
  outroCorrect: 'correct',
  thinking: 'music_think',
  error: 'error',
  correct: 'correct2',
  ...each((question) => `hint${question}_0`),
};
export const questionSounds = Object.entries(files).map(([id, file]) => ({ src: `../audio/ModuleStory2c/Page0/${file}.mp3`, id }));
for (const { src, id } of questionSounds) registerSound(src, id);
