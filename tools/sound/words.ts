/** Who says what, by the file that says it: all of it stands in the manuscript. */
import { book } from '../../src/book.ts';
import { pages } from '../../src/manuscript.json';

interface Page {
  module: string;
  page: number;
  narration?: string; // where it is not the page's own lettering
  lettering?: readonly { lines: readonly string[]; sound?: string; who?: string }[];
  game?: { intro: string; outro: string; questions: readonly { question: string; hint: string }[] };
  breathing?: readonly { who: string; text?: string }[]; // in the order of the page's sounds
}

export const words = new Map<string, { who: string; says: string }>();
const note = (path: string, who: string, says: string) => words.set(path, { who, says });

for (const { module, page, narration, lettering = [], game, breathing = [] } of pages as readonly Page[]) {
  const audio = `audio/${module}/Page${page}`, told = narration ?? lettering[0]?.lines.join(' ');
  if (told) note(`${audio}/narration.mp3`, 'narrator', told);
  for (const { sound, who, lines } of lettering) if (sound && who) note(sound, who, lines.join(' '));
  const sounds = book.find((row) => row.module === module)?.sounds ?? [];
  for (const [n, { who, text }] of breathing.entries()) if (text) note(`${module}/sounds/${sounds[n]}.mp3`, who, text);
  if (!game) continue;
  note(`${audio}/intro.mp3`, 'host', game.intro);
  game.questions.forEach(({ question, hint }, n) => {
    note(`${audio}/question${n}.mp3`, 'host', question);
    note(`${audio}/hint${n}_0.mp3`, 'host', hint);
  });
  note(`${audio}/outro.mp3`, 'host', game.outro);
}
