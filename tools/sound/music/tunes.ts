/** The book's music. One key (C), small wooden and plucked instruments, and the call "Hel-lo, Pel-ko!" (G C E D C) everywhere. */
import type { Tune } from './play.ts';

/** "Hel-lo, Pel-ko! Hel-lo, Pel-ko!" */
const call = 'G4/.5 C5/.5 !E5 D5/.5 C5/1.5 | A4/.5 C5/.5 !E5 D5/.5 C5/1.5';

/**
 * `climb` takes `strummed` apart into four notes from low to high, so a chord needs all four: a
 * missing one would become the word "undefined", which `notes` refuses. `bass` holds the two notes
 * that `walk` steps between.
 */
const chords = {
  C: { strummed: 'C4+E4+G4+C5', bass: ['C3', 'G2'] },
  Am: { strummed: 'A3+C4+E4+A4', bass: ['A2', 'E3'] },
  F: { strummed: 'A3+C4+F4+A4', bass: ['F2', 'C3'] },
  G: { strummed: 'B3+D4+G4+B4', bass: ['G2', 'D3'] },
} as const;
/**
 * Names are parted by exactly one space. The cast only quiets the type check: a name that is not
 * in `chords` fails as soon as `bar` takes the chord apart.
 */
const bars = (row: string, bar: (chord: (typeof chords)['C' | 'Am' | 'F' | 'G']) => string) => row.split(' ').map((name) => bar(chords[name as 'C'])).join(' | ');

/** A bar for each chord. Ukulele: down, down-up, up-down. */
const strum = (row: string) => bars(row, ({ strummed: c }) => `!${c} ${c}/.5 ${c} ${c}/.5 ${c}`);
/**
 * Four beats a bar: C gives `!C3/1.5 C3/.5 G2/2`.
 */
const walk = (row: string) => bars(row, ({ bass: [low, other] }) => `!${low}/1.5 ${low}/.5 ${other}/2`);
/**
 * Eight halves of a beat, up and back: C gives C4 E4 G4 C5 G4 E4 C4 E4.
 */
const climb = (row: string) => bars(row, ({ strummed }) => {
  const [a, b, c, d] = strummed.split('+');
  return [a, b, c, d, c, b, a, b].map((note) => `${note}/.5`).join(' ');
});
/**
 * `count` bars of four beats: kick on the first and third, rim on the second and fourth, shaker
 * between them.
 */
const beat = (count: number) => Array(count).fill('!kick/.5 shaker/.5 rim/.5 shaker/.5 kick/.5 shaker/.5 rim/.5 shaker/.5').join(' | ');

/**
 * Nothing but the sum of its beats holds a part in time with the others, so rests must be counted
 * too. The tune has eight bars, 32 beats or about 17.1 s; the rest of its 20 s in sounds.ts is for
 * fading. The seventh bar has two chords, so it is written out: the helpers give each chord a
 * whole bar.
 */
export const theme: Tune = {
  bpm: 112,
  parts: [
    { instrument: 'recorder', volume: 112, notes: `${call} | A4/.5 C5/.5 !F5 E5/.5 D5/1.5 | B4/.5 D5/.5 !G5/2 - | G4/.5 C5/.5 !E5 D5/.5 C5/1.5 | A4/.5 C5/.5 !E5 G5/.5 E5/1.5 | !F5 C5/.5 A4/.5 B4/.5 D5/.5 !G5 | E5/.5 D5/.5 !C5/3` },
    { instrument: 'glockenspiel', volume: 84, pan: 0.4, notes: '-/16 | -/1 !E6 D6/.5 C6/1.5 | -/1 !E6 G6/.5 E6/1.5 | -/4 | -/1 C6/.33 E6/.33 G6/.34 C7/2' },
    { instrument: 'ukulele', volume: 62, pan: -0.35, notes: `${strum('C Am F G C Am')} | ${chords.F.strummed} ${chords.F.strummed} ${chords.G.strummed} ${chords.G.strummed} | !${chords.C.strummed}/4` },
    { instrument: 'marimba', volume: 76, pan: 0.25, notes: `-/8 | ${climb('F G C Am')} | C4/.5 F4/.5 A4/.5 F4/.5 D4/.5 G4/.5 B4/.5 G4/.5 | !C4+G4/2` },
    { instrument: 'pizzicato', volume: 82, notes: `${walk('C Am F G C Am')} | F2 F2 G2 G2 | !C3/2` },
    { instrument: 'drums', volume: 58, notes: `-/8 | ${beat(5)} | kick/.5 shaker/.5 triangle` },
    { instrument: 'pad', volume: 34, notes: 'C3+G3/4 A2+E3/4 F3+C4/4 G3+D4/4 C3+G3/4 A2+E3/4 F3+C4/2 G3+D4/2 C3+G3/4' },
  ],
};

/** The same call at home in bed: for the last page. */
export const lullaby: Tune = {
  bpm: 84,
  parts: [
    { instrument: 'music box', volume: 100, notes: `${call} | A4/.5 C5/.5 !F5 E5/.5 D5/1.5 | B4/.5 D5/.5 !G5/3 | G4/.5 C5/.5 !E5 D5/.5 C5/1.5 | F5 E5/.5 D5/.5 D5 B4 | !C5/4` },
    { instrument: 'harp', volume: 70, notes: `${climb('C Am F G C')} | F3/.5 A3/.5 C4/.5 A3/.5 G3/.5 B3/.5 D4/.5 G4/.5 | C3+G3+E4+C5/4` },
    { instrument: 'pad', volume: 40, notes: 'C3+G3/4 A2+E3/4 F3+C4/4 G3+D4/4 C3+G3/4 F3/2 G3/2 C3+G3/4' },
  ],
};

/**
 * One bar of four beats leads to a last note, which each part holds for a different time. That
 * shifts nothing, as no note follows. The longest part has 8 beats, about 3.5 s.
 */
export const showOpens: Tune = {
  bpm: 138,
  parts: [
    { instrument: 'brass', volume: 84, notes: '!C5+E5/.5 -/.5 C5+E5/.5 !D5+F5/1.5 E5+G5 | !E5+G5+C6/4' },
    { instrument: 'xylophone', volume: 127, notes: 'C5/.5 E5/.5 G5/.5 E5/.5 D5/.5 F5/.5 G5/.5 B5/.5 | !C6/2' },
    { instrument: 'bass', volume: 100, notes: 'C2 G2 D2 G2 | !C2/3' },
    { instrument: 'drums', volume: 84, notes: '!kick snare kick/.5 snare/.5 snare | !crash/3' },
  ],
};

/**
 * Each part adds up to 15 beats, about 6.8 s, which fits into the 7.5 s of its row. A new length
 * in one bar has to be made in all five parts, or they drift apart from there on.
 */
export const showEnds: Tune = {
  bpm: 132,
  under: true,
  parts: [
    { instrument: 'recorder', volume: 110, notes: `${call} | !F5 C5/.5 A4/.5 B4/.5 D5/.5 !G5 | !E5/3` },
    { instrument: 'xylophone', volume: 127, notes: `${call} | !F5 C5/.5 A4/.5 B4/.5 D5/.5 !G5 | !C5+E5+C6/3` },
    { instrument: 'bass', volume: 78, notes: `${walk('C Am')} | F2 F2 G2 G2 | !C2/3` },
    { instrument: 'ukulele', volume: 58, notes: `${strum('C Am')} | ${chords.F.strummed}/2 ${chords.G.strummed}/2 | !${chords.C.strummed}/3` },
    { instrument: 'drums', volume: 76, notes: `${beat(3)} | !crash/3` },
  ],
};

/** Loops: ends on the beat where it began. */
export const thinking: Tune = {
  bpm: 120,
  loop: 32,
  under: true,
  parts: [
    { instrument: 'pizzicato', volume: 84, short: 0.5, notes: 'A2 E3 A2 E3 | G2 D3 G2 D3 | F2 C3 F2 C3 | E3 B2 E3 G#2 | F2 C3 F2 C3 | C3 G2 C3 G2 | D3 A2 D3 A2 | E3 B2 E3 -' },
    { instrument: 'marimba', volume: 120, notes: '-/.5 A4/.5 - C5/.5 B4/.5 A4 | -/.5 G4/.5 - B4/.5 A4/.5 G4 | -/.5 F4/.5 - A4/.5 G4/.5 F4 | -/.5 E4/.5 G#4/.5 B4/.5 D5 - | -/.5 C5/.5 - A4/.5 C5/.5 F4 | -/.5 E5/.5 - C5/.5 E5/.5 G4 | -/.5 D5/.5 - F5/.5 E5/.5 D5 | -/.5 B4/.5 D5/.5 C5/.5 B4 -' },
    { instrument: 'drums', volume: 64, notes: Array(16).fill('block/.5 -/.5 rim/.5 -/.5').join(' ') },
  ],
};
