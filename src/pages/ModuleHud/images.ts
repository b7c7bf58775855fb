/** The pictures that the menu and the parents' panel share. */
import { picture } from '../../stage/index.ts';

/**
 * The two numbers repeat the width and height with which the picture's own module under pictures/
 * draws it, so a new size has to be entered in both places.
 */
export const backBtn = picture('backBtn.png', 104, 110);
export const chapter1Btn = picture('chapter1Btn.png', 398, 86);
export const chapter2Btn = picture('chapter2Btn.png', 398, 87);
export const chapter3Btn = picture('chapter3Btn.png', 398, 87);
export const chapter4Btn = picture('chapter4Btn.png', 398, 86);
export const infoBtn = picture('infoBtn.png', 398, 86);
export const loading = picture('loading.jpg', 1024, 768);
export const nextBtn = picture('nextBtn.png', 103, 110);
/**
 * Both states of the switch are equally large, so one can lie at the same point as the other and
 * take its place without a jump.
 */
export const ofSwitch = picture('ofSwitch.png', 109, 77);
export const onSwitch = picture('onSwitch.png', 109, 77);
export const optionsBtn = picture('optionsBtn.png', 84, 93);
export const optionsPanel = picture('optionsPanel.png', 539, 768);
export const ParentsPanel = picture('ParentsPanel.png', 848, 628);
export const readMoreBtn = picture('readMoreBtn.png', 224, 61);
export const readTome = picture('readTome.png', 398, 87);
export const titleBtn = picture('titleBtn.png', 398, 86);
