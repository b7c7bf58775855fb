/** Tells whether a sound is still made from what the table says. */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import manuscript from '../../src/manuscript.json';
import type { sounds } from './sounds.ts';
import { act, named } from './speakers.ts';

const here = fileURLToPath(new URL('.', import.meta.url));
const digest = (text: string) => createHash('sha1').update(text).digest('hex').slice(0, 10);

/** Changes with the words, the speaker, or the row itself. */
export function mark({ path, heard: _, ...row }: (typeof sounds)[number]) {
  const voices = row.who?.split('+').map((name) => act(named(name), row.mood));
  return digest(JSON.stringify([row, row.plays?.name, row.utters?.name, voices, path.endsWith('/song.mp3') && manuscript.song]));
}

/** Changes with the way in which sounds are made. */
export function kitMark() {
  const rooms = ['finish', 'voice', 'effects', 'music'].flatMap((room) => readdirSync(here + room).map((file) => `${room}/${file}`));
  return digest([...rooms.sort(), 'dice.ts'].map((file) => readFileSync(here + file, 'utf8')).join());
}
