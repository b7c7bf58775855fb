/** A text as a person sees it before reading it aloud. */
import { read, type Sound } from './read.ts';

export interface Sentence {
  text: string;
  sounds: Sound[];
  quoted: boolean; // told a little higher
  goesOn: boolean; // “Help!” says Ken: only a short breath between the two
}

export const split = (text: string) => text.replace(/[“”]/g, '"').replace(/’/g, "'").match(/[^.!?…]+[.!?…]*["')]*\s*/g)!.map((sentence) => sentence.trim());

export function sentences(text: string): Sentence[] {
  const texts = split(text), sounds = read(texts);
  return texts.map((sentence, n) => ({
    text: sentence,
    sounds: sounds[n]!,
    quoted: sentence.startsWith('"') || texts.slice(0, n).join('').split('"').length % 2 === 0,
    goesOn: /^[a-z]/.test(texts[n + 1] ?? ''),
  }));
}

/** One word on its own is called out: "Oh!", "Grapes!" */
export const isCall = (sentence: string) => /^\W*\w+!\W*$/.test(sentence);
