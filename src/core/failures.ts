/** What is younger than this, in milliseconds, can't have been read. */
const UNREAD = 2000;

/** What takes each message about a failure away that may show, and since when it does. */
const shown = new Map<() => void, number>();

export const failureShows = (hide: () => void) => void shown.set(hide, Date.now());
export const failureIsGone = (hide: () => void) => void shown.delete(hide);

/** The customer tries again: what failed before says nothing any more. */
export function endFailures(minimumAge = 0) {
  for (const [hide, since] of shown) {
    if (Date.now() - since < minimumAge) continue;
    shown.delete(hide);
    hide();
  }
}

/** Another page shows. A new message stays: it may say why the last one closed. */
export const endReadFailures = () => endFailures(UNREAD);
