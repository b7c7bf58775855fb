/** Reads a text as a person would: which sounds, which stress. One letter stands for one sound. */
import { createRequire } from 'node:module';
import { voiceFolder } from '../packages.ts';

/** The reader writes some sounds with two letters where the network knows one, and a few words differently from how they are said here. */
const spellings: readonly (readonly [RegExp, string])[] = [
  [/tʃ/g, 'ʧ'], [/dʒ/g, 'ʤ'], [/eɪ/g, 'A'], [/aɪ/g, 'I'], [/ɔɪ/g, 'Y'], [/aʊ/g, 'W'], [/oʊ/g, 'O'],
  [/ɜːɹ?/g, 'ɜɹ'], [/ɚɹ?/g, 'əɹ'], [/əl(?![a-zɐ-ʒ])/g, 'ᵊl'], [/ɾ/g, 'T'], [/oː/g, 'ɔ'], [/ː/g, ''], [/r/g, 'ɹ'], [/n̩/g, 'ᵊn'],
  [/ɹˈOsə/g, 'ɹˈOzə'], [/hˈɛh/g, 'hˈɛ'], [/bˈOlz/g, 'bˈOulz'], // Rosa, heh, and bowls, or else they are heard as balls
  [/Iɐm/g, 'I ɐm'], [/(?<=^| )I(?= )/g, 'ˌI'], [/(?<=\S)ðə(?= )/g, ' ðə'], [/WTəv/g, 'WT əv'], [/hˈæzbin/g, 'hæz bˈɪn'], [/ɐtwˈʌns/g, 'ɐt wˈʌns'], [/fəɹə/g, 'fəɹ ɐ'],
];

export async function read(text: string) {
  const { phonemize } = createRequire(`${voiceFolder}/`)('phonemizer') as { phonemize(text: string, language: string): Promise<string[]> };
  const parts = text.replace(/[“”"]/g, '').replace(/’/g, "'").split(/([;:,.!?…—]+)/);
  const spoken = await Promise.all(parts.map(async (part, n) => (n % 2 ? part.at(-1)! : ` ${(await phonemize(part, 'en-us')).join(' ')}`.trimEnd())));
  return spellings.reduce((sounds, [from, to]) => sounds.replace(from, to), spoken.join('').trim());
}

export const isVowel = (sound = '') => sound !== '' && 'AIOWYaiuæɑɐəɛɜɪɔʊʌᵊᵻ'.includes(sound);
export const isStress = (sound = '') => sound === 'ˈ' || sound === 'ˌ';
export const isPause = (sound = '') => sound !== '' && ';:,.!?…—'.includes(sound);
export const endsSentence = (sound = '') => sound !== '' && ':.!?…'.includes(sound);
