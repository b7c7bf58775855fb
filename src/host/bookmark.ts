/** The browser keeps the place in the book's address: a reload stays there, and Back leads to the page before. */
import { bookmark, openAt, type Reading } from './road.ts';

/** An address that names no page is put right: nobody comes back to it. */
export function findPlace(aloud: boolean = history.state?.aloud): Reading {
  const there = openAt(location.hash, aloud);
  history.replaceState(history.state, '', bookmark(there));
  return there;
}

/** Only what is new: where a window does this at every tap of a drumming child, Safari refuses it, and the next page, too. */
export function keepPlace(reading: Reading, isNext = false): void {
  const { aloud } = reading, at = bookmark(reading), isThere = location.hash === at;
  if (isNext && !isThere) history.pushState({ aloud }, '', at);
  else if (!isThere || history.state?.aloud !== aloud) history.replaceState({ aloud }, '', at);
}
