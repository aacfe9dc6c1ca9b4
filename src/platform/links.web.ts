/**
 * A page is opened by its own address or, where that can't be a link, by what follows its "#". The
 * address is emptied with the link, so that a reload starts anew.
 */
export const waitingLink = {
  get(): string | null {
    const { hash, pathname, href } = window.location;
    return hash.slice(1) || (pathname === '/' ? null : href);
  },
  clear() {
    window.history.replaceState(window.history.state, '', '/');
  },
  onArrival(listener: () => void) {
    window.addEventListener('hashchange', listener);
    return () => window.removeEventListener('hashchange', listener);
  },
};
