import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { openSheets } from '../core/routing/openSheets';

/** From top to bottom in the window. */
export interface Extent {
  top: number;
  bottom: number;
}

const parts = new Set<() => Promise<Extent> | undefined>();

export const extentOf = (view: View) =>
  new Promise<Extent>((resolve) =>
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

/** Messages stay clear of the view that gets this ref, as long as its page is in front and it matters. */
export function useKeptClear(matters = true) {
  const view = useRef<View>(null);
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (!matters) return;
    const measure = () => {
      // Sheets and dialogs stand outside the navigation.
      const isInFront = !navigation || (navigation.isFocused() && !openSheets.get().length);
      return isInFront && view.current ? extentOf(view.current) : undefined;
    };
    parts.add(measure);
    return () => void parts.delete(measure);
  }, [navigation, matters]);

  return view;
}

export const extentsKeptClear = async () =>
  (await Promise.all([...parts].map((measure) => measure()))).filter((extent) => !!extent);

/** Between a message and what it has to stay clear of, or the edge of the screen. */
const GAP = 8;

/**
 * How far a message has to move up from its usual place, `offset` above the edge of the screen. It keeps
 * the same distance from what is docked there, unless it fits in below.
 */
export function wayClear(height: number, offset: number, screen: Extent, taken: Extent[]) {
  const middle = (screen.top + screen.bottom) / 2;
  let edge = screen.bottom;
  let bottom = edge - offset;
  for (const part of [...taken].sort((one, other) => other.bottom - one.bottom)) {
    const isCovered = part.top < bottom && part.bottom > bottom - height;
    if (!isCovered || part.bottom <= part.top) continue;
    const below = part.bottom + GAP + height;
    const next = below <= edge - GAP ? below : part.top - offset;
    // A page full of buttons has no room for it.
    if (next < middle) break;
    bottom = next;
    edge = part.top;
  }
  return screen.bottom - offset - bottom;
}
