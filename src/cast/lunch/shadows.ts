/** The shadows on the floor of the lunch room: a child's, once more the same, and Pelko's. */
import { floorShadow } from '../things/shadows.ts';

export const shadow = floorShadow(156.6, 28.7);
export const Shad = { ...shadow };
export const Shad2 = floorShadow(213.6, 36.8);
