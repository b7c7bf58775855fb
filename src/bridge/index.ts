/**
 * A page's side of the talk with its host. Every name is a global of the page, too: the host calls some of them. Names with
 * HA_ and PG_ are the app's own, so are highlight, unhighlight, delayHighlight, getUrlVars, getPageNumber and getDeviceMatrix,
 * and the words that the console hears: they stay as they are.
 */
export * from './activities.ts';
export * from './audio.ts';
export * from './effects.ts';
export * from './frame.ts';
export * from './gameSounds.ts';
export * from './highlight.ts';
export * from './host.ts';
export * from './loading.ts';
export * from './narration.ts';
export * from './query.ts';
export * from './turning.ts';
export * from './window.ts';
