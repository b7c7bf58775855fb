/** Calls when the page is left for good. One that the browser keeps may come back: it only rests. */
export const whenLeft = (call: () => void): void => window.addEventListener('pagehide', ({ persisted }) => { if (!persisted) call(); });
