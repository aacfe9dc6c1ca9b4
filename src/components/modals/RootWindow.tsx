import { Fragment, useId, useLayoutEffect, type ReactNode } from 'react';

import { heldValue } from '../../core/heldValue';

const windows = heldValue<ReadonlyMap<string, ReactNode>>(new Map());

/**
 * Holds a window of a page that may be covered by then: an iPhone shows none that such a page opens itself.
 */
export function RootWindow({ children }: { children: ReactNode }) {
  const id = useId();
  useLayoutEffect(() => {
    windows.set(new Map(windows.get()).set(id, children));
  }, [id, children]);
  useLayoutEffect(
    () => () => {
      const others = new Map(windows.get());
      others.delete(id);
      windows.set(others);
    },
    [id],
  );
  return null;
}

/** Where they open. */
export const RootWindows = () =>
  [...windows.useValue()].map(([id, window]) => <Fragment key={id}>{window}</Fragment>);
