/** Every sound of the book, by its place in Content/. Whatever is said stands in the manuscript; the rest is told here. */
import { fileURLToPath } from 'node:url';
import manuscript from '../../src/manuscript.json';
import { menuCloses, menuOpens, pageTurns, tap } from './effects/buttons.ts';
import { dive, hop, hover, jump, longHover, munch, popUp, rocketPull, sharing, swipe } from './effects/pelko.ts';
import { barks, oneBark } from './effects/pet.ts';
import { lunch, night, playground } from './effects/places.ts';
import { dome, flyPast, landing, planet, takeOff } from './effects/ship.ts';
import { fanfare, finale, home, notQuite, quicklyRight, right, schoolBell } from './effects/signs.ts';
import { blocks, cymbal, flyingTable, kettle, pencils, planetsFall, spin, swelling, whistle } from './effects/tempers.ts';
import type { Samples } from './finish/channels.ts';
import type { Kind, Shape } from './finish/mp3.ts';
import { play } from './music/play.ts';
import { song } from './music/song.ts';
import { lullaby, showEnds, showOpens, theme, thinking } from './music/tunes.ts';
import type { Mood } from './speakers.ts';
import { breatheIn, breatheOut, gasp, laugh, type Utter } from './voice/breaths.ts';
import { words } from './words.ts';

/**
 * A row must say in one of three ways how it is made: by `plays`, by `who` with `utters`, or by
 * `who` with `says`. maker.ts tries them in this order and throws when none fits. The lengths and
 * the loudness come from `Shape`: `seconds`, `lead`, `tail`, `loop` and `quieter`. The whole row
 * is handed on to `save` and `examine` as that shape, so the finished file is examined against the
 * same numbers it was saved with.
 */
interface Row extends Shape {
  /**
   * The key of the row: maker.ts takes the first row with this path, and `words` is looked up by
   * it, so it must not come twice. Its start also decides where the file lies:
   * `audio/Common/tap.mp3` belongs in src/audio/Common, while `ModuleStory1d/sounds/hover1.mp3`
   * belongs in src/pages/ModuleStory1d/sounds. mark.ts leaves the path out of the mark, apart from
   * asking whether it ends in /song.mp3, so a sound that only moves keeps its mark.
   */
  path: string;
  /**
   * Goes to `save` and to `examine` alike, so a sound is examined as the same kind it was saved
   * as. It does not choose how the sound is made: the song is a `choir` and comes from `plays`,
   * while Pelko's laugh is a `voice` and comes from `utters`. It is part of the mark, so another
   * kind means another mark.
   */
  kind: Kind;
  /**
   * Tells a reader what to expect. maker.ts does not use it, and mark.ts sets it aside before it
   * takes the digest, so it can be reworded without changing the mark. What really shapes the
   * sound, such as the times named in the text for the landing, has to be changed in the function
   * that plays it.
   */
  heard?: string;
  /**
   * A function and not the samples themselves, so loading this table makes no sound yet; the work
   * begins when maker.ts calls it. It gets no arguments, which is why a tune or the song is
   * wrapped in an arrow function. The result may come at once or as a promise, since maker.ts
   * awaits both, and it must be at the `rate` of channels.ts. JSON leaves functions out, so
   * mark.ts adds the name of this one by itself.
   */
  plays?: () => readonly Samples[] | Promise<readonly Samples[]>; // whatever is no voice
  /**
   * Needed for `utters` and `says`, and not looked at by maker.ts when there is `plays`. The
   * string goes to the voice as it stands, with its plus signs. mark.ts splits it and looks up
   * every name, so a change in how one of several speakers is set up changes the mark of the
   * sounds they share.
   */
  who?: string; // several names joined by +
  /**
   * Called for by the name in `who`, with the time that is left after `lead` and `tail`. One
   * function therefore serves several rows: Pelko breathes in for 3.7 s in one and for 2.7 s in
   * another. It goes before `says` when a row has both. The mood is not handed to it, only to
   * spoken words. As with `plays`, its name goes into the mark.
   */
  utters?: Utter; // without words
  /**
   * Written here only for the two short cries, "Oh!" and "Wow!". Other rows for speech get their
   * text from `words` when `told` is built. An empty text counts as none, and maker.ts then throws
   * for a row that has nothing else to go by.
   */
  says?: string;
  /**
   * Stands in this table even where the words come from elsewhere, because joining the two
   * replaces only what the entry in `words` brings along. Without a mood `speak` gets undefined.
   * The mood counts twice in the mark, once as part of the row and once in the way each speaker
   * acts, so changing it always calls for a new mark.
   */
  mood?: Mood;
}

/**
 * `seconds` is the whole length, with `lead` and `tail` inside it: the first narration of
 * ModuleStory2a has 4.7 s with a tail of 0.7, so 4 s are left to speak in. A row of kind `voice`
 * or `choir` with neither `plays` nor `who` depends on `words` for its speaker, and its path must
 * match there letter for letter. The same function may stand in several rows that differ in shape:
 * `schoolBell` rings with `quieter` 6 in one place and 2 in another.
 */
const rows: readonly Row[] = [
  { path: 'audio/Common/tap.mp3', kind: 'interface', plays: tap, seconds: 0.2, heard: 'a finger on a button: one soft wooden tick' },
  { path: 'audio/Common/pageTurn.mp3', kind: 'interface', plays: pageTurns, seconds: 0.6, heard: 'a page of a big book turns over' },
  { path: 'audio/Common/menuOpen.mp3', kind: 'interface', plays: menuOpens, seconds: 0.5, heard: 'the menu slides in: a short rising breath of air' },
  { path: 'audio/Common/menuClose.mp3', kind: 'interface', plays: menuCloses, seconds: 0.5, heard: 'the menu slides out: the same breath, falling' },

  { path: 'audio/ModuleTitle/theme.mp3', kind: 'music', plays: () => play(theme), seconds: 20, heard: 'the theme: small wooden and plucked instruments call “Hel-lo, Pel-ko!”' },

  { path: 'audio/ModuleStory1a/Page0/narration.mp3', kind: 'voice', seconds: 5 },
  { path: 'audio/ModuleStory1a/Page1/narration.mp3', kind: 'voice', seconds: 13 },
  { path: 'ModuleStory1a/sounds/shipLandwav.mp3', kind: 'effect', plays: landing, seconds: 4.6, heard: 'the ship lands: a wobbling hum comes down from far away (in sight after 1.3 s), thumps on the ground at 3.8 s, settles until 4.3 s' },

  { path: 'audio/ModuleStory1b/Page0/narration.mp3', kind: 'voice', seconds: 22 },
  { path: 'audio/ModuleStory1b/Page0/soundPlanet.mp3', kind: 'effect', plays: planet, seconds: 2, heard: 'the planet: a round, shining hum with a few stars in it' },
  { path: 'audio/ModuleStory1b/Page0/soundShip.mp3', kind: 'effect', plays: flyPast, seconds: 1.8, heard: 'the ship flies past' },
  { path: 'audio/ModuleStory1b/Page0/soundHouse.mp3', kind: 'effect', plays: home, seconds: 2.2, heard: 'the house: a tiny tune from a music box' },
  { path: 'audio/ModuleStory1b/Page0/soundBark2.mp3', kind: 'effect', plays: barks, seconds: 1, heard: 'the pet with six legs barks twice, friendly and a little squeaky' },
  { path: 'audio/ModuleStory1b/Page0/soundBark.mp3', kind: 'effect', plays: oneBark, seconds: 0.6, heard: 'one single bark of the same pet (a spare)' },

  { path: 'audio/ModuleStory1c/Page0/narration.mp3', kind: 'voice', seconds: 31, tail: 14 },
  { path: 'audio/ModuleStory1c/Page0/ambient.mp3', kind: 'ambient', plays: playground, seconds: 30, loop: true, heard: 'a playground some way off: birds, feet, far voices, the beat of a rope' },
  { path: 'audio/ModuleStory1c/Page0/bell2.mp3', kind: 'effect', plays: schoolBell, quieter: 6, seconds: 2.5, heard: 'a small bell, swung by hand, rings for playtime: the narrator begins over its end' },

  { path: 'audio/ModuleStory1d/Page0/narration.mp3', kind: 'voice', seconds: 22 },
  { path: 'ModuleStory1d/sounds/hover1.mp3', kind: 'effect', plays: hover, seconds: 1.1, heard: 'Pelko floats off: a short, rising hum' },
  { path: 'ModuleStory1d/sounds/speech1.mp3', kind: 'voice', mood: 'excited', seconds: 1.9 },

  { path: 'audio/ModuleStory1e/Page0/narration.mp3', kind: 'voice', mood: 'soft', seconds: 11 },
  { path: 'audio/ModuleStory1e/Page1/narration.mp3', kind: 'voice', seconds: 11 },
  { path: 'ModuleStory1e/sounds/speech1.mp3', kind: 'voice', mood: 'soft', seconds: 3.2 },
  { path: 'ModuleStory1e/sounds/speech2.mp3', kind: 'voice', mood: 'sad', seconds: 2.4 },
  { path: 'ModuleStory1e/sounds/speech3.mp3', kind: 'voice', seconds: 7.1 },

  { path: 'audio/ModuleStory1f/Page0/narration.mp3', kind: 'voice', seconds: 11 },
  { path: 'audio/ModuleStory1f/Page0/narratorQuestion.mp3', kind: 'voice', seconds: 4 },
  { path: 'audio/ModuleStory1f/Page0/option1.mp3', kind: 'voice', mood: 'cross', seconds: 2 },
  { path: 'audio/ModuleStory1f/Page0/option2.mp3', kind: 'voice', seconds: 2 },
  { path: 'audio/ModuleStory1f/Page0/option3.mp3', kind: 'voice', mood: 'cross', seconds: 2 },
  { path: 'audio/ModuleStory1f/Page0/option4.mp3', kind: 'voice', seconds: 2 },
  { path: 'audio/ModuleStory1f/Page0/error.mp3', kind: 'effect', plays: notQuite, seconds: 1.2, heard: 'not quite: two low, friendly notes down' },
  { path: 'audio/ModuleStory1f/Page0/correct.mp3', kind: 'effect', plays: right, seconds: 1.6, heard: 'yes: three bright notes up' },
  { path: 'audio/ModuleStory1f/Page1/narration.mp3', kind: 'voice', seconds: 17 },

  { path: 'audio/ModuleStory2a/Page0/narration.mp3', kind: 'voice', seconds: 4.7, tail: 0.7 },
  { path: 'audio/ModuleStory2a/Page1/narration.mp3', kind: 'voice', seconds: 26 },
  { path: 'ModuleStory2a/sounds/pelkoJump1wav.mp3', kind: 'effect', plays: jump, seconds: 0.9, heard: 'Pelko leaps: a spring lets go' },
  { path: 'ModuleStory2a/sounds/diveIn1wav.mp3', kind: 'effect', plays: dive, seconds: 1.8, heard: 'he plunges into the sand, which showers down' },

  { path: 'audio/ModuleStory2b/Page0/narration.mp3', kind: 'voice', seconds: 19 },
  { path: 'ModuleStory2b/sounds/soundPelkoRocket.mp3', kind: 'effect', plays: rocketPull, seconds: 2.3, heard: 'three tugs in the sand, a pop, and a bright shimmer' },
  { path: 'audio/ModuleStory2b/Page1/narration.mp3', kind: 'voice', seconds: 15 },
  { path: 'ModuleStory2b/sounds/swipe.mp3', kind: 'effect', plays: swipe, seconds: 0.7, heard: 'an arm whips past and is gone' },
  { path: 'ModuleStory2b/sounds/diveIn1.mp3', kind: 'effect', plays: popUp, seconds: 1.2, heard: 'Pelko pops up out of the sand' },
  { path: 'ModuleStory2b/sounds/pelkoLaugh1.mp3', kind: 'voice', who: 'Pelko', utters: laugh, seconds: 1.9, heard: 'Pelko laughs, delighted with himself' },
  { path: 'audio/ModuleStory2b/Page2/narration.mp3', kind: 'voice', seconds: 22 },

  { path: 'audio/ModuleStory2c/Page0/intro.mp3', kind: 'voice', seconds: 16 },
  { path: 'audio/ModuleStory2c/Page0/question0.mp3', kind: 'voice', seconds: 9 },
  { path: 'audio/ModuleStory2c/Page0/question1.mp3', kind: 'voice', seconds: 9 },
  { path: 'audio/ModuleStory2c/Page0/question2.mp3', kind: 'voice', seconds: 9 },
  { path: 'audio/ModuleStory2c/Page0/question3.mp3', kind: 'voice', seconds: 9 },
  { path: 'audio/ModuleStory2c/Page0/question4.mp3', kind: 'voice', seconds: 9 },
  { path: 'audio/ModuleStory2c/Page0/question5.mp3', kind: 'voice', seconds: 9 },
  { path: 'audio/ModuleStory2c/Page0/hint0_0.mp3', kind: 'voice', seconds: 7 },
  { path: 'audio/ModuleStory2c/Page0/hint1_0.mp3', kind: 'voice', seconds: 7 },
  { path: 'audio/ModuleStory2c/Page0/hint2_0.mp3', kind: 'voice', seconds: 7 },
  { path: 'audio/ModuleStory2c/Page0/hint3_0.mp3', kind: 'voice', seconds: 7 },
  { path: 'audio/ModuleStory2c/Page0/hint4_0.mp3', kind: 'voice', seconds: 7 },
  { path: 'audio/ModuleStory2c/Page0/hint5_0.mp3', kind: 'voice', seconds: 7 },
  { path: 'audio/ModuleStory2c/Page0/outro.mp3', kind: 'voice', seconds: 6.5 },
  { path: 'audio/ModuleStory2c/Page0/music_think.mp3', kind: 'music', plays: () => play(thinking), quieter: 7, seconds: 17, loop: true, heard: 'tiptoe music to think by; ends on the beat where it began' },
  { path: 'audio/ModuleStory2c/Page0/music_mid.mp3', kind: 'music', plays: () => play(showEnds), quieter: 9, seconds: 7.5, heard: 'the show’s tune for the closing clap, under the host’s last words' },
  { path: 'audio/ModuleStory2c/Page0/music_intro.mp3', kind: 'music', plays: () => play(showOpens), seconds: 5, heard: 'the show’s opening flourish (a spare)' },
  { path: 'audio/ModuleStory2c/Page0/correct.mp3', kind: 'effect', plays: finale, seconds: 2.5, heard: 'the show is over: a last bright chord with a cymbal' },
  { path: 'audio/ModuleStory2c/Page0/correct2.mp3', kind: 'effect', plays: quicklyRight, seconds: 1, heard: 'yes: three bright notes up' },
  { path: 'audio/ModuleStory2c/Page0/error.mp3', kind: 'effect', plays: notQuite, seconds: 1.2, heard: 'not quite: two low, friendly notes down' },
  { path: 'audio/ModuleStory2c/Page0/error2.mp3', kind: 'effect', plays: notQuite, seconds: 1.2, heard: 'not quite, a little softer (a spare)' },

  { path: 'audio/ModuleStory2d/Page0/narration.mp3', kind: 'voice', seconds: 25.1, tail: 1.1 },

  { path: 'audio/ModuleStory3a/Page0/narration.mp3', kind: 'voice', seconds: 5 },

  { path: 'audio/ModuleStory3a1/Page0/narration.mp3', kind: 'voice', seconds: 11.1, tail: 1.1 },
  { path: 'audio/ModuleStory3a1/Page0/ambient.mp3', kind: 'ambient', plays: lunch, seconds: 20, loop: true, heard: 'lunch somewhere near: spoons, bowls, low talk' },

  { path: 'audio/ModuleStory3a2/Page0/narration.mp3', kind: 'voice', seconds: 19 },
  { path: 'ModuleStory3a2/sounds/hover3wav.mp3', kind: 'effect', plays: longHover, seconds: 2, heard: 'Pelko hums through the air, up, along and down' },
  { path: 'ModuleStory3a2/sounds/oh.mp3', kind: 'voice', who: 'Girl01', says: 'Oh!', seconds: 0.8 },
  { path: 'ModuleStory3a2/sounds/wow.mp3', kind: 'voice', who: 'Boy01', says: 'Wow!', seconds: 1 },
  { path: 'ModuleStory3a2/sounds/gasp.mp3', kind: 'voice', who: 'Boy02', utters: gasp, quieter: 3, seconds: 0.8, heard: 'Ken gasps' },
  { path: 'ModuleStory3a2/sounds/munching1.mp3', kind: 'effect', plays: munch, seconds: 3, heard: 'Pelko munches grapes, one after the other, and swallows' },

  { path: 'audio/ModuleStory3a3/Page0/narration.mp3', kind: 'voice', seconds: 10 },
  { path: 'ModuleStory3a3/sounds/speech11.mp3', kind: 'voice', mood: 'worried', seconds: 4 },

  { path: 'audio/ModuleStory3a4/Page0/narration.mp3', kind: 'voice', seconds: 13 },

  { path: 'audio/ModuleStory3a5/Page0/narration.mp3', kind: 'voice', seconds: 7 },
  { path: 'ModuleStory3a5/sounds/speech1.mp3', kind: 'voice', seconds: 5.6 },
  { path: 'ModuleStory3a5/sounds/speech2.mp3', kind: 'voice', mood: 'sad', seconds: 3.7, lead: 0.4 },
  { path: 'ModuleStory3a5/sounds/speech3.mp3', kind: 'voice', seconds: 5.4, lead: 0.4 },

  { path: 'ModuleStory3b/sounds/song.mp3', kind: 'choir', plays: () => song(manuscript.song), seconds: 43.3, heard: 'the song “One for All”, sung by Pelko and the children over their band (see `song`)' },

  { path: 'audio/ModuleStory3c/Page0/narration.mp3', kind: 'voice', seconds: 12 },
  { path: 'ModuleStory3c/sounds/speech1.mp3', kind: 'voice', seconds: 6.4 },
  { path: 'ModuleStory3c/sounds/speech2.mp3', kind: 'choir', seconds: 4.7 },
  { path: 'ModuleStory3c/sounds/speech3.mp3', kind: 'voice', mood: 'excited', seconds: 6.4 },
  { path: 'ModuleStory3c/sounds/pelkoJump1.mp3', kind: 'effect', plays: hop, seconds: 0.5, heard: 'Pelko gives a small hop' },
  { path: 'ModuleStory3c/sounds/bling.mp3', kind: 'effect', plays: sharing, seconds: 1.4, heard: 'three bursts of sparkles, from left to right' },

  { path: 'audio/ModuleStory4a/Page0/narration.mp3', kind: 'voice', seconds: 5 },
  { path: 'audio/ModuleStory4a/Page1/narration.mp3', kind: 'voice', seconds: 19 },
  { path: 'ModuleStory4a/sounds/fanfare.mp3', kind: 'effect', plays: fanfare, seconds: 1.2, heard: 'a very short fanfare on a toy trumpet' },
  { path: 'ModuleStory4a/sounds/speech1.mp3', kind: 'voice', mood: 'proud', seconds: 3.9 },

  { path: 'audio/ModuleStory4b/Page0/narration.mp3', kind: 'voice', seconds: 23 },
  { path: 'ModuleStory4b/sounds/hornwav.mp3', kind: 'effect', plays: whistle, seconds: 1.2, heard: 'a steam whistle goes off' },
  { path: 'ModuleStory4b/sounds/angry.mp3', kind: 'effect', plays: kettle, seconds: 2.9, heard: 'a kettle boils over: rumbling, hissing, shaking its lid' },
  { path: 'ModuleStory4b/sounds/table.mp3', kind: 'effect', plays: flyingTable, seconds: 1.8, heard: 'a table takes off and crashes down far away' },
  { path: 'ModuleStory4b/sounds/pens.mp3', kind: 'effect', plays: pencils, seconds: 1.8, heard: 'pens and pencils clatter to the floor in the distance' },

  { path: 'audio/ModuleStory4c/Page0/narration.mp3', kind: 'voice', seconds: 24 },
  { path: 'ModuleStory4c/sounds/blocksFall.mp3', kind: 'effect', plays: blocks, seconds: 1.2, heard: 'five wooden blocks tumble, two on the table, three on the floor' },
  { path: 'ModuleStory4c/sounds/frustrated.mp3', kind: 'effect', plays: swelling, seconds: 2.8, heard: 'Pelko swells into a ball: a squeezed growl in a balloon that will not burst' },

  { path: 'audio/ModuleStory4d/Page0/narration.mp3', kind: 'voice', seconds: 23 },
  { path: 'ModuleStory4d/sounds/spin.mp3', kind: 'effect', plays: spin, seconds: 2.4, heard: 'clockwork lets go and whirls faster and faster' },
  { path: 'ModuleStory4d/sounds/cymbal.mp3', kind: 'effect', plays: cymbal, quieter: 2, seconds: 2.5, heard: 'one big cymbal' },
  { path: 'ModuleStory4d/sounds/crash2.mp3', kind: 'effect', plays: planetsFall, quieter: 3, seconds: 3, heard: 'the model comes down: wood, wire and rolling balls' },
  { path: 'audio/ModuleStory4d/Page1/narration.mp3', kind: 'voice', seconds: 28 },

  { path: 'ModuleStory4e/sounds/instructor1.mp3', kind: 'voice', seconds: 16 },
  { path: 'ModuleStory4e/sounds/cs_pelko_breathein_1.mp3', kind: 'voice', who: 'Pelko', utters: breatheIn, quieter: 8, seconds: 3.7, heard: 'Pelko breathes in, slowly' },
  { path: 'ModuleStory4e/sounds/cs_pelko_breatheout_1.mp3', kind: 'voice', who: 'Pelko', utters: breatheOut, quieter: 8, seconds: 4, heard: 'Pelko breathes out, slowly' },
  { path: 'ModuleStory4e/sounds/instructor4.mp3', kind: 'voice', seconds: 2.6 },
  { path: 'ModuleStory4e/sounds/cs_pelko_breathein_2.mp3', kind: 'voice', who: 'Pelko', utters: breatheIn, quieter: 8, seconds: 2.7, heard: 'Pelko breathes in' },
  { path: 'ModuleStory4e/sounds/cs_pelko_breatheout_2.mp3', kind: 'voice', who: 'Pelko', utters: breatheOut, quieter: 8, seconds: 4.5, heard: 'Pelko breathes out, very long' },
  { path: 'audio/ModuleStory4e/Page0/ambient.mp3', kind: 'ambient', plays: night, seconds: 30, loop: true, heard: 'a warm night: soft air, one low chord that breathes, a cricket now and then' },

  { path: 'audio/ModuleStory4f/Page0/narration.mp3', kind: 'voice', seconds: 30 },
  { path: 'audio/ModuleStory4f/Page1/narration.mp3', kind: 'voice', seconds: 18 },
  { path: 'audio/ModuleStory4f/Page1/bell2.mp3', kind: 'effect', plays: schoolBell, quieter: 2, seconds: 2.5, heard: 'the same bell rings: time to go home' },

  { path: 'audio/ModuleStory4g/Page0/narration.mp3', kind: 'voice', seconds: 25 },
  { path: 'ModuleStory4g/sounds/init.mp3', kind: 'effect', plays: dome, seconds: 0.8, heard: 'the glass dome shuts with a small click' },
  { path: 'ModuleStory4g/sounds/spaceShipUp.mp3', kind: 'effect', plays: takeOff, seconds: 3.3, heard: 'the ship takes off and hums away into the sky' },
  { path: 'audio/ModuleStory4g/Page1/narration.mp3', kind: 'voice', mood: 'soft', seconds: 6 },
  { path: 'audio/ModuleStory4g/Page1/themeStripped.mp3', kind: 'music', plays: () => play(lullaby), seconds: 26, heard: 'the theme as a lullaby: music box and harp' },
];

/** The first lunch page has the sounds of all that follow it. */
const lunchtime = /^ModuleStory3a[235]\//;
/**
 * Adds to each row what `words` knows under its path. A path without an entry gives undefined, and
 * spreading that adds nothing, so the row stays as it was written. Where both have the same field,
 * the one from `words` wins, because it is spread last. New objects are made and `rows` is left
 * alone. This has to come before the lunch rows are copied: the copies have new paths, under which
 * their words might not be found.
 */
const told = rows.map((row): Row => ({ ...row, ...words.get(row.path) }));

/**
 * The pattern is tied to the start of the path, so the sounds of ModuleStory3a2, 3a3 and 3a5 are
 * copied but not their narrations, which begin with `audio/`. `ModuleStory3a5/sounds/speech1.mp3`
 * comes again as `ModuleStory3a1/sounds/speech1.mp3`, with the same words and shape and so with
 * the same mark. That makes nine more rows at the end. They all land in one folder, so file names
 * must differ across the three pages; otherwise two rows would share a path and maker.ts would
 * find only the first.
 */
export const sounds: readonly Row[] = [...told, ...told.filter(({ path }) => lunchtime.test(path)).map((row) => ({ ...row, path: row.path.replace(lunchtime, 'ModuleStory3a1/') }))];

/** The file that the build copies there. */
export const fileOf = (path: string) => fileURLToPath(new URL(`../../src/${path.startsWith('audio/') ? '' : 'pages/'}${path}`, import.meta.url));
