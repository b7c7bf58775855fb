/** Mina under the tree: she listens with her hands behind her back, then she speaks to Pelko. */
import { childEar, childFace, gaze, inEar } from '../../cast/children/face.ts';
import * as mina from '../../cast/children/mina.ts';
import { at, oval } from '../../cast/kit.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { type Clip, drawing } from '../../stage/index.ts';

/**
 * Both arms come before the body, which hides the hands. The far lashes lie under their eye and
 * the near ones over theirs. The two gazes are apart in the list: the near pupil goes in before
 * the look, the far one at the very end, after the cap.
 */
const listening = drawing([-24.4, -17.7, 251.2, 403.3], () => {
  // Five parts share this placement: bunches, face, hair, ribbons and look. Cap and flap have
  // their own turn, about 2.72 degrees beyond the face's (-2.5419 + 5.2658); GirlSpeak1 keeps
  // nearly the same difference (8.1886 - 5.464). Whoever tilts the head further must turn cap and
  // flap with it, and shift ear, eyes and gazes by hand.
  const face = { x: 112.95, y: 124, scale: 0.678, turn: -5.2658, pin: [156.4, 132.8] } as const;
  return [
    { part: mina.bunchesBehind.turned, ...face },
    { part: mina.flap, x: 18.95, y: 111.4, scale: 1.6652, turn: -2.5419, pin: [24.8, 29.1] },
    ...mina.arm([[126, 226, 15], [140, 252, 14], [126, 278, 11.4]], 'grip', 1),
    ...mina.arm([[82, 226, 15], [68, 252, 14], [82, 278, 11.4]], 'grip', -1),
    [shadeOnSand, at(oval(0, 0, 150, 26), 114.75, 372.25)],
    { part: mina.farLeg, x: 131.2, y: 322.15, pin: [33.3, 52.6] },
    { part: mina.nearLeg, x: 111.85, y: 326.9, pin: [33.3, 52.6] },
    { part: mina.body, x: 104.25, y: 257.2, pin: [44, 49.1] },
    { part: childFace, ...face },
    { part: mina.hair.turned, ...face },
    { part: mina.ribbons.turned, ...face },
    { part: childEar, x: 44.25, y: 142.15, scale: [0.678, 0.6816], skew: [0.567, 174.7342], pin: [17.6, 25.4] },
    { part: mina.farLashes, x: 205.45, y: 116.8, scale: [0.7727, 0.9791], skew: [-11.5132, -9.6558], pin: [35, 36.6] },
    { part: mina.farEye, x: 205.45, y: 116.8, scale: [0.7727, 0.9791], skew: [-11.5132, -9.6558], pin: [35, 36.6] },
    inEar(45, 148.35),
    { part: mina.eye, x: 144.95, y: 122.75, scale: [0.7791, 0.8144], skew: [-1.2486, 179.1247], pin: [35, 36.7] },
    { part: mina.eyeLashes, x: 144.95, y: 122.75, scale: [0.7791, 0.8144], skew: [-1.2486, 179.1247], pin: [35, 36.7] },
    gaze({ x: 167.6, y: 108.45, scale: [0.8864, 1.0995], skew: [-2.0439, 176.4302] }),
    { part: mina.bareLook('turned', 'calm'), ...face },
    { part: mina.cap, x: 100.55, y: 27.3, scale: 1.6652, turn: -2.5419, pin: [49.7, 23.7] },
    gaze({ x: 220.9, y: 113.15, scale: [0.7699, 0.955], skew: [-2.0438, 176.4307] }),
  ];
});
/**
 * A copy of the drawing that lasts 123 frames. talk.ts shows it under the name girlClip, by which
 * its scripts find her for the tap and the highlight.
 */
export const girl: Clip = { ...listening, frames: 123 };

/**
 * Takes the place of girl while she speaks, and her legs must not jump at the change. Here legs
 * and body lie 8.65 further right and 23.3 further down than in listening, and talk.ts makes up
 * for it: girl is shifted by 193.5 - 135.5 = 58 and this drawing by 178.95 - 129.6 = 49.35, and
 * 49.35 + 8.65 = 58. Downwards, 178 - 201.3 = -23.3 cancels the rest. Move them here and the cue
 * there must follow.
 */
export const GirlSpeak1 = drawing([0, 7.3, 259.4, 401.3], () => {
  const face = { x: 137.75, y: 150.35, scale: 0.678, turn: 5.464, pin: [156.4, 132.8] } as const;
  return [
    { part: mina.bunchesBehind.turned, ...face },
    { part: mina.flap, x: 47.8, y: 120.4, scale: 1.6653, turn: 8.1886, pin: [24.8, 29.1] },
    [shadeOnSand, at(oval(0, 0, 150, 26), 122.55, 395.25)],
    { part: mina.farLeg, x: 139.85, y: 345.45, pin: [33.3, 52.6] },
    { part: mina.nearLeg, x: 120.5, y: 350.2, pin: [33.3, 52.6] },
    ...mina.arm([[134, 250, 15], [176, 272, 13], [222, 268, 11.4]], 'open', -1),
    { part: mina.body, x: 112.9, y: 280.5, pin: [44, 49.1] },
    ...mina.arm([[90, 250, 15], [70, 280, 13], [60, 310, 11.4]], 'flat', 1),
    { part: childFace, ...face },
    { part: mina.hair.turned, ...face },
    { part: mina.ribbons.turned, ...face },
    { part: childEar, x: 66.8, y: 155.35, scale: [0.678, 0.6816], skew: [11.2974, -174.536], pin: [17.7, 25.4] },
    { part: mina.farLashes, x: 229.95, y: 160.45, scale: [0.7727, 0.9792], skew: [-0.7831, 1.0749], pin: [34.9, 36.6] },
    { part: mina.farEye, x: 229.95, y: 160.45, scale: [0.7727, 0.9792], skew: [-0.7831, 1.0749], pin: [34.9, 36.6] },
    inEar(65.9, 161.75),
    { part: mina.eye, x: 169.4, y: 155.05, scale: [0.7791, 0.8144], skew: [9.4817, -170.1444], pin: [35, 36.8] },
    { part: mina.eyeLashes, x: 169.4, y: 155.05, scale: [0.7791, 0.8144], skew: [9.4817, -170.1444], pin: [35, 36.8] },
    gaze({ x: 194.35, y: 145.2, scale: [0.8864, 1.0995], skew: [8.6866, -172.8387] }),
    { part: mina.bareLook('turned', 'worried', 'talking'), ...face },
    { part: mina.cap, x: 143.55, y: 52.75, scale: 1.6653, turn: 8.1886, pin: [49.7, 23.6] },
    gaze({ x: 245.85, y: 159.7, scale: [0.7699, 0.955], skew: [8.6864, -172.8384] }),
  ];
});
