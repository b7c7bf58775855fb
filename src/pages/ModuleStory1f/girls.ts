/** Who stands by at the right: Mina, and Greta when Pelko has taken her turn. */
import { childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import * as mina from '../../cast/children/mina.ts';
import { at, limb, oval, put, shape } from '../../cast/kit.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { drawing, type Paint } from '../../stage/index.ts';

/**
 * The rows paint from back to front, so the order is what hides things: the cap's flap comes
 * before the face and ends up behind her cheek, while the cap itself comes after the hair and sits
 * on it. A gaze has to follow the eye it belongs to, and the body follows both legs to cover their
 * tops. The box is x, y, width and height; the shadow's lower edge, 252.8 + 11 = 263.8, stays just
 * inside its bottom, -7.6 + 273 = 265.4.
 */
export const Girl = drawing([59.7, -7.6, 163.2, 273], () => {
  // Hair, ribbons, face and mouth share one pin, so they fall into place on each other however the
  // head is put. The second skew lies 180 degrees from the first, which mirrors the head while it
  // keeps a tilt of 3.17. Ear, eyes and gazes have places of their own and must be shifted by hand
  // if this one changes.
  const face = { x: 136.8, y: 84.95, pin: [156.3, 132.7], scale: 0.4539, skew: [3.1704, -176.8296] } as const;
  // These hold only size and mirroring. The rows add their own x, y and pin, so the two legs can
  // share a pin and still stand 13.65 apart.
  const body = { scale: 0.7061, skew: [0.447, -179.553] } as const, cap = { scale: 1.0604, skew: [0.4469, -179.5531] } as const;
  return [
    [shadeOnSand, at(oval(0, 0, 88, 22), 127, 252.8)],
    { part: mina.bunchesBehind.turned, ...face },
    [mina.brown, limb([[94, 38, 8], [78, 53, 10], [68.5, 74, 12], [68, 98, 13], [78, 120, 12]])], // parts her cheek from her neighbour's
    { part: mina.flap, x: 196.4, y: 71.35, pin: [24.7, 29.1], ...cap },
    { part: childFace, ...face },
    { part: mina.hair.turned, ...face },
    { part: mina.ribbons.turned, ...face },
    { part: childEar, x: 183.3, y: 95.45, pin: [17.6, 25.6], scale: [0.4539, 0.4562], skew: [-2.6628, 3.1704] },
    { part: mina.farEye, x: 74.05, y: 81.55, pin: [35, 36.6], scale: [0.4417, 0.5597], skew: [9.4171, -172.439] },
    gaze({ x: 80.35, y: 76.6, scale: [0.457, 0.6355], skew: [4.7997, -176.7268] }),
    inEar(182.8, 99.35),
    { part: mina.eye, x: 97.45, y: 88.1, pin: [10, 39.8], scale: [0.5114, 0.5345], skew: [-0.8456, -1.2207] },
    { part: mina.eyeLashes, x: 97.45, y: 88.1, pin: [10, 39.8], scale: [0.5114, 0.5345], skew: [-0.8456, -1.2207] },
    gaze({ x: 97.2, y: 78.1, scale: [0.5365, 0.6655], skew: [-0.0525, 1.4733] }),
    { part: mina.bareLook('turned', 'calm'), ...face }, // no far lashes: they would lie on her neighbour's cheek
    { part: mina.cap, x: 142.55, y: 19.15, pin: [49.7, 23.6], ...cap },
    { part: mina.farLeg, x: 114.75, y: 219.8, pin: [33.3, 52.5], ...body },
    { part: mina.nearLeg, x: 128.4, y: 223.25, pin: [33.3, 52.5], ...body },
    { part: mina.body, x: 134.15, y: 175.2, pin: [44, 49], ...body },
    ...mina.arm([[147, 152, 10.6], [154, 180, 9.8], [154, 206, 8.6]], 'relaxed', -1),
  ];
});
/** Her other arm, which she holds out to Pelko. */
export const girlArm = drawing([0, 0, 81.6, 24.1], () => mina.arm([[76, 16, 11], [48, 13, 10], [26, 10, 8.6]], 'open', -1));

/**
 * The same hat serves GirlStand here and girlheadHappy in laughing.ts. Both scale it by 1.2225
 * about nearly the same pin, so a change in its measurements moves it on both heads.
 */
export const Girl01_Hat = greta.sunHat(89);
/**
 * The head is painted before the body, so the dress covers the ends of her hair; the shadow waits
 * until just before the legs, which then stand on it. Her hat is painted twice: whole at the back,
 * then crown and brim once more at the very end, over the hair. That second pair is turned by 20.7
 * about 89.6, 28.1 to match the hat row's 20.7488 at 90.05, 27.15, so the two places must change
 * together.
 */
export const GirlStand = drawing([-21.2, -56.9, 223.2, 298.2], () => {
  // With a skew of 0 and 180 a part is flipped left to right and stays upright. The legs, the body
  // and the far eye take it from here; the face has it in its own skew.
  const face = { x: 74.9, y: 59.6, pin: [154.3, 132.7], scale: 0.4461, skew: [0.0039, -179.9961] } as const, mirrored = { skew: [0, 180] } as const;
  return [
    { part: childEar, x: 43.9, y: 67.75, pin: [16.2, 26.2], scale: [0.4462, 0.4486], skew: [-5.832, 0], tint: ['#E9CC97', 1] }, // behind her cheek
    { part: Girl01_Hat, x: 90.05, y: 27.15, pin: [83.5, 54.9], scale: 1.2225, skew: [20.7488, -159.2512] },
    { part: greta.locks.turned, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: roundEye, x: 63.65, y: 58.45, pin: [34.4, 37.2], scale: 0.6095, turn: -4.202 },
    gaze({ x: 40.15, y: 48.1, scale: [0.6359, 0.7888], skew: [-3.2216, -1.6748] }),
    { part: farEye, x: 18.9071, y: 58.7125, pin: [33.8, 37.6], scale: [0.6, 0.63], ...mirrored },
    gaze({ x: 20.9, y: 47.55, scale: [0.5672, 0.7888], skew: [5.6221, -175.8962] }),
    { part: greta.look('turned', 'laughing'), ...face },
    [greta.fair, limb([[104, 16, 30], [95, 52, 23], [96, 84, 22], [98, 107, 22], [107, 127, 2]])], // parts her cheek from Mina's
    [shadeOnSand, at(oval(0, 0, 106, 23), 61, 228.7)],
    { part: greta.farLeg, x: 58.45, y: 196.85, pin: [32, 53], scale: [0.6751, 0.6753], ...mirrored },
    { part: greta.nearLeg, x: 74.35, y: 200.8, pin: [28.9, 52.2], scale: [0.6751, 0.6753], ...mirrored },
    { part: greta.body, x: 76.7, y: 150.45, pin: [37.4, 47.8], scale: 0.7669, ...mirrored },
    { part: childEar, x: 128.45, y: 66.35, pin: [18.8, 25.9], scale: [0.3636, 0.3657], skew: [-5.8274, 0.0048] },
    inEar(128.45, 69.15),
    ...greta.arm([[90, 130, 11], [97, 158, 10], [97, 184, 8.8]], 'relaxed', -1),
    ['#96CBDC', shape([[83.6, 125.4, 1], [87.4, 123], [92.4, 123.8], [96.6, 128], [98.6, 134.4, 1], [91, 135.4], [83.6, 131.6, 1]])], // her dress goes over the shoulder
    ...[ // her hat comes round before her hair: crown and brim
      ['#F6C0AD', shape([[-66, 1], [-58, -43], [0, -67], [58, -43], [66, 1], [0, 18]])],
      ['#F69C85', shape([[-103, -2], [-88, -14], [-58, -8], [0, 0], [58, -8], [88, -14], [103, -2], [88, 12], [48, 20], [0, 22], [-48, 19], [-88, 12]])],
    ].map(([color, outline]): Paint => [color!, put(outline!, 89.6476, 28.0576, 20.7)]),
  ];
});
