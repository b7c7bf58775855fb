/** Pelko as this page has him: what flies about, or goes round and round, is one picture. */
import { ArmFront1 as armFront1Cache } from '../../cast/lunch/eatingArms.ts';
import { eatingLoop } from '../../cast/lunch/eatingLoop.ts';
import { PelkoEatHead as pelkoEatHeadCache } from '../../cast/lunch/pelkoEats.ts';
import { pelko_FR39_hovering_toward_grapes } from '../../cast/lunch/pelkoFlies.ts';
import { overfullBowl } from '../../cast/things/grapes.ts';
import { drawing } from '../../stage/index.ts';

/**
 * The shared arm and head come in under other names because ArmFront1 and PelkoEatHead are
 * declared anew below.
 */
export { armFront1Cache, overfullBowl as bowlFull, pelkoEatHeadCache };

/**
 * Differs from the next name only by its capital; this one sets the scale of 1.1269.
 */
export const pelko2 = drawing([50.1, 34.8, 446.8, 288.1], () =>
  [{ part: pelko_FR39_hovering_toward_grapes, x: 288.05, y: 174.3, pin: [266.8, 162.6], scale: 1.1269 }]);
/**
 * Position less pin moves pelko2 by -82.3 and -55.65.
 */
export const Pelko2 = drawing([-90.2, -62.7, 511.3, 338], () => [{ part: pelko2, x: 169.4, y: 106.05, pin: [251.7, 161.7], still: true }]);

/**
 * Pin and position are equal, so nothing shifts. The library must not list this name from
 * ModuleStory3a1: a named export wins over export *.
 */
export const PelkoEatHead = drawing([-8, -7, 339, 337], () => [{ part: pelkoEatHeadCache, x: 161.8, y: 160.6, pin: [161.8, 160.6], still: true }]);
export const ArmFront1 = drawing([0, 0, 271, 134], () => [{ part: armFront1Cache, x: 135.5, y: 67, pin: [135.5, 67], still: true }]);
/**
 * Lifted by 24.25, hence the top edge at -24.2.
 */
export const Bowl_Full = drawing([0, -24.2, 174.9, 112.6], () => [{ part: overfullBowl, x: 87.4, y: 32.05, pin: [87.4, 56.3], still: true }]);
/**
 * Called at load, so it must follow its three parts.
 */
export const eatingLoopGraphic = eatingLoop(PelkoEatHead, Bowl_Full, ArmFront1);
