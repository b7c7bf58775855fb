/**
 * Omar's and Mina's heads in their caps, from back to front, for pages that say where each eye goes:
 *
 *     ...omarsHead({ look: omar.look('turned', 'cross'), face: { … }, cap: { … }, ear: { … }, inside: [191, 170], eyes: [near, far], pupils: [near, far] })
 */
import type { Clip, Cue, Pair, Place, Row, Tint } from '../../stage/index.ts';
import { childEar, childFace, farEye, gaze, inEar, roundEye } from './face.ts';
import * as mina from './mina.ts';
import * as omar from './omar.ts';

type Laid = Partial<Place>;
interface Head {
  face: Laid;
  look: Clip;
  features?: Laid & Pick<Cue, 'inside'>; // where the look lies, if not with the face, and what is seen of it
  cap: Laid;
  ear: Laid;
  inside: Pair; // of the ear
  eyes: readonly [near: Laid, far: Laid];
  pupils: readonly [near: Laid, far: Laid];
  lid?: (eye: Clip) => Clip; // where a feeling lowers them
}

export const omarsHead = ({ face, look, features = face, cap, ear, inside, eyes: [near, far], pupils, tint = omar.tint, lid }: Head & { tint?: Tint }): Row[] => [
  { part: childFace, ...face, tint },
  { part: omar.underCap, ...face },
  { part: childEar, ...ear, tint },
  inEar(...inside),
  { part: roundEye, ...near },
  { part: farEye, ...far },
  ...pupils.map(gaze),
  ...(lid ? [{ part: lid(roundEye), ...near }, { part: lid(farEye), ...far }] : []),
  { part: look, ...features },
  { part: omar.cap, ...cap },
];

/** Her near eye has a lower box here. */
export const minasEye: Clip = { ...mina.eye, space: [8.3, 9.6, 69.9, 40.1] };
/** Her far bunch is left out: it would hang on Omar's cheek like a beard. */
export const minasHead = ({ face, look, features = face, flaps, cap, ear, inside, eyes: [near, far], pupils, lid, peak = [] }: Head & { flaps: readonly Laid[]; peak?: readonly Row[] }): Row[] => [
  ...flaps.map((flap) => ({ part: mina.flap, ...flap })),
  { part: childFace, ...face },
  { part: mina.hair.turned, ...face },
  { part: mina.ribbons.turned, ...face },
  { part: childEar, ...ear },
  inEar(...inside),
  { part: mina.farEye, ...far },
  { part: minasEye, ...near },
  { part: mina.eyeLashes, ...near }, // the far ones would lie on Omar's cheek
  ...pupils.map(gaze),
  ...(lid ? [{ part: lid(mina.eye), ...near }, { part: lid(mina.farEye), ...far }] : []),
  { part: look, ...features },
  { part: mina.cap, ...cap },
  ...peak,
];
