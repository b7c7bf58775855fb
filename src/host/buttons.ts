/** The buttons on the story. They lie in units of the stage, wherever that is in the window. */
const button = (id: string) => document.getElementById(id)!;
export const menuButton = button('menuButton'), arrow = button('arrow'), readOn = button('readOn');

/** What a phone's own bars leave of the window: style sheets can ask for that only since 2022. */
const measure = () => document.body.style.setProperty('--height', `${document.documentElement.clientHeight}px`);
addEventListener('resize', measure);
measure();
