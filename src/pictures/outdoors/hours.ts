/** The light of a school day: what the sky and the ground look like from the first bell until the stars come out. */
import type { Tint } from '../../stage/index.ts';
import type { Stop } from '../sheet.ts';

export interface Hour {
  sky: readonly Stop[]; // from the top down to the horizon; words stand on its upper part
  sun: readonly [x: number, y: number, radius: number, color: string, strength: number];
  farHills: readonly [crest: string, foot: string];
  hills: readonly [crest: string, foot: string];
  lawn: string;
  sand: readonly [far: string, near: string];
  air: string; // what far things fade into
  light?: Tint; // what lies over everything that stands in the yard
}

const pale: Stop[] = [[0.56, '#76B8DC'], [0.78, '#B4DDEA'], [1, '#DCF0EE']];

export const morning: Hour = {
  sky: [[0, '#2370AB'], [0.38, '#3B87BF'], [0.43, '#4690C6'], [0.5, '#5EA5D2'], [0.6, '#84C0DE'], [0.78, '#B4DDEA'], [1, '#DCF0EE']],
  sun: [860, 430, 300, '#FFF4CF', 0.9],
  farHills: ['#B4D7DD', '#C5E0D5'], hills: ['#92C4B4', '#AED6B6'], lawn: '#A3CF92', sand: ['#F3DFB6', '#E0BE8E'], air: '#C8E1D4',
};

/** Clouds before the sun. */
export const grey: Hour = {
  sky: [[0, '#46708F'], [0.3, '#5C87A3'], [0.6, '#9DB9C4'], [1, '#CBD8D6']],
  sun: [300, 400, 380, '#F4EFDC', 0.5],
  farHills: ['#AFC4C9', '#BFCFCC'], hills: ['#9DB8B4', '#B4C8BD'], lawn: '#A3BD9A', sand: ['#DCD2BD', '#BDAF95'], air: '#BFCFCC', light: ['#75868C', 0.22],
};

/** The sun is back, and everything is a little brighter than before. */
export const bright: Hour = {
  sky: [[0, '#1D5F99'], [0.42, '#2C75B0'], ...pale],
  sun: [860, 430, 320, '#FFF4CF', 1],
  farHills: ['#B4D7DD', '#C5E0D5'], hills: ['#92C4B4', '#AED6B6'], lawn: '#A6D292', sand: ['#F5E1B6', '#E3C18E'], air: '#C8E1D4',
};

export const noon: Hour = {
  sky: [[0, '#1C6AAA'], [0.38, '#2F80BE'], [0.6, '#74BEE2'], [1, '#D6F0F2']],
  sun: [560, 420, 320, '#FFFBE0', 0.7],
  farHills: ['#ABD8DF', '#C3E4D4'], hills: ['#89C5B0', '#AAD7B3'], lawn: '#9CCD8A', sand: ['#F5E0B2', '#E0BF8A'], air: '#C4E4D3',
};

/** The first gold of the afternoon. */
export const golden: Hour = {
  sky: [[0, '#2A6DA3'], [0.38, '#3F80AF'], [0.6, '#93BECB'], [0.85, '#F3DDB4'], [1, '#FBE7BE']],
  sun: [930, 450, 340, '#FFE9AE', 0.9],
  farHills: ['#D3D6B8', '#EADFB6'], hills: ['#B5C99D', '#D3D8A6'], lawn: '#B7D191', sand: ['#F4DCA6', '#DDBB80'], air: '#EADFB6', light: ['#F0C878', 0.14],
};

/** The sun goes down behind the school. */
export const evening: Hour = {
  sky: [[0, '#34427F'], [0.3, '#4A5595'], [0.52, '#71629B'], [0.7, '#BE8AA0'], [0.86, '#F0B79C'], [1, '#FFDCA8']],
  sun: [750, 440, 400, '#FFE7B0', 0.9],
  farHills: ['#C093A4', '#D6A8A4'], hills: ['#9F829E', '#B795A0'], lawn: '#A0A97F', sand: ['#E9C6A4', '#B98F80'], air: '#C9A0A0', light: ['#5B4A72', 0.34],
};
