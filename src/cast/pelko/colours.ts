/** What Pelko is painted with. */
export const green = '#88BC5D', shade = '#729E4E', crease = '#6B9449', ink = '#4F6F33', lidGreen = '#7EB150';
export const cloth = '#9E9677', sleeve = '#91957B';
/**
 * The lunch mouth finds its tongue rows by these two colours and leaves them out, so no other part
 * of the mouth may share them.
 */
export const lips = '#6E6452', dark = '#4A4536', tongue = '#666699', tongueEdge = '#3F3F60';
