/** The sounds of the feelings game. Every page knows them by name; none is loaded before it is played. */
import { registerSound } from '../sound/index.ts';

const from = (folder: string, files: Readonly<Record<string, string>>) => Object.entries(files).map(([id, file]) => ({ src: `${folder}${file}.mp3`, id }));
const each = (name: (question: number) => string) => Object.fromEntries(Array.from({ length: 6 }, (_, question) => [name(question), name(question)]));

export const questionSounds = from('../audio/ModuleStory2c/Page0/', {
  intro: 'intro',
  ...each((question) => `question${question}`),
  outro: 'outro',
  music_mid: 'music_mid',
  outroCorrect: 'correct',
  thinking: 'music_think',
  error: 'error',
  correct: 'correct2',
  ...each((question) => `hint${question}_0`),
});
for (const { src, id } of questionSounds) registerSound(src, id);
