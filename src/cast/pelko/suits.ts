/** What he wears: the suit, one soft bell for each way he holds himself, with its collar, badge and sleeves. */
import { type Box, type Clip, drawing } from '../../stage/index.ts';
import { fit, oval, type Point, shape } from '../kit.ts';
import { star } from '../star.ts';
import { cloth } from './colours.ts';

export const collar = drawing([5.9, -1.8, 214.6, 84.6], () => [['#FFFFFF', oval(5.9, -1.8, 214.6, 84.6, 0.3)]]);

// A soft star: its tips are the edge pieces, the disc on top is the face.
export const badge = drawing([4.7, -2, 29.2, 29], () => {
  const outline = star(19.3, 12.5, 14.6, 9.6, 3.4);
  return [
    ['rgba(51,51,51,0.098)', fit(outline, 4.9, 0, 27.4, 27)],
    ['#FEDE00', fit(outline, 4.7, -2, 29.2, 28)],
    [{ line: [28, 21, 10, 3], stops: [[0.592, '#FDE000'], [0.831, '#FDCE1E']] }, oval(9, 3, 20.5, 20.5)],
    ['rgba(255,255,255,0.357)', shape([[12, 9], [19, 4.4], [26.5, 9], [19, 11.5]])],
  ];
});

const bell: readonly Point[] = [[40, 22], [100, 6], [164, 20], [190, 70], [208, 132, 14], [104, 158], [0, 134, 14], [18, 70]];
const cut = (box: Box, outline = bell): Clip => drawing(box, () => [[cloth, fit(shape(outline), ...box)]]);

/** Upright; the slim one is a finger narrower, the short one ends higher. */
export const suit = cut([0, 5.3, 208.5, 153.6]), slimSuit = cut([7, 5.3, 201.5, 155.2]), shortSuit = cut([3.6, 8.1, 204.9, 152.4]);
/** Where a pose leans it far to the left: it leans the other way here, and stands upright there. */
export const steadySuit = cut([0, 5.3, 208.5, 153.6], [[0, 24], [83, 5], [147, 6], [186, 62], [208.5, 130, 14], [130, 157], [48, 156, 14], [34, 92]]);
/** His shoulder drops towards the one he talks to. */
export const leaningSuit = cut([9, -5.9, 222.4, 152.6], [[36, 14], [98, -6], [166, 12], [200, 64], [231, 122, 14], [118, 147], [9, 126, 14], [20, 62]]);
export const strainingSuit = cut([16, -7, 192.5, 165.9]);
/** The back is round, the lap hidden by his knees. */
export const hunchedSuit = drawing([7, -45.6, 245, 192.3], () => [
  [cloth, fit(shape([[82, -26], [136, -46], [196, -30], [238, 26], [252, 104], [226, 141, 18], [70, 141, 18], [46, 96], [58, 28]]), 45.2, -45.6, 206.8, 186.7)],
]);
/** A sack, higher at one shoulder. */
export const seatedSuit = cut([38.6, 5.3, 187.6, 164.4], [[66, 34], [112, 8], [168, 8], [196, 62], [226, 136, 18], [140, 169], [39, 146, 18], [46, 84]]);
/** Drawn out long as he leaps head first: the hem is cut aslant, for his legs hang down. */
export const stretchedSuit = cut([8.2, -120.2, 200.3, 280.7], [
  [58, -104], [108, -120], [156, -106], [184, -30], [206, 50], [186, 124], [120, 160, 22], [8, 44, 16], [20, -30],
]);
/** Flat at the collar, round at the hem: he lies in the air. */
export const flyingSuit = cut([-11.9, 5.3, 220.4, 153.6], [[26, 14, 10], [100, 6], [176, 14, 10], [196, 70], [208, 128], [104, 158], [-4, 130], [6, 70]]);
/** It dips in the middle, where the collar sits. */
export const bowlSuit = cut([0, 10.7, 208.5, 148.2], [[22, 22, 14], [104, 32], [186, 22, 14], [202, 70], [208, 128, 16], [104, 159], [0, 128, 16], [6, 70]]);

/** He comes up out of the sand, which still runs down his suit. */
export const sandySuit = drawing([4, 5.3, 224.5, 135.1], () => [
  [cloth, fit(shape([[12, 22], [72, 5], [148, 14], [190, 52], [198, 97, 6], [50, 112, 6], [24, 62]]), 4, 5.3, 194, 107)],
  ['rgba(51,51,51,0.298)', shape([[46, 107, 0], [72, 97], [124, 95], [168, 87], [195, 92, 0], [124, 112]])],
  [{ line: [119, 96, 125, 139], stops: [[0, '#FFF6C6'], [0.3, '#FBEBB4'], [0.6, 'rgba(248,226,168,0.8)'], [1, 'rgba(246,220,156,0)']] },
    fit(shape([[4, 130, 2], [28, 119], [50, 104], [76, 102], [104, 106], [154, 95], [186, 88], [206, 94], [228, 110, 2], [190, 134], [116, 140.4], [40, 139]]), 4, 88, 224.5, 52.4)],
]);

/** The sleeve of the arm that he lays on his chest. */
export const foldedSleeve = drawing([112.4, 115, 56.4, 57.6], () => [
  ['#909579', shape([[128, 128], [146, 115.4], [162, 120], [168.8, 140], [160, 160], [139, 172.6, 6], [117, 148, 6]])],
]);
