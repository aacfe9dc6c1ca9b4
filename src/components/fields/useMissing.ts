import { createContext, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { endFailures } from '../../core/failures';

export type RowName = string | number;

/** A row of a form that still has to be chosen or filled in, and what tells the customer so. */
export interface Missing {
  row: RowName;
  text: string;
}

/**
 * Shows what a form lacks: `const [marks, showMissing] = useMissing([!name && { row: 'name', text }])`.
 * `<FormScroll marks={marks}>` goes to the first such `<Needed name="name">`, and marks all of them until
 * they are filled in. `showMissing` returns the first, whose text the page still has to tell.
 */
export function useMissing(rows: readonly (Missing | false | undefined)[]) {
  const missing = rows.filter((row) => !!row);
  const [shown, setShown] = useState<readonly Missing[]>([]);
  const goal = useRef<RowName>(undefined);

  const showMissing = () => {
    const [first] = missing;
    goal.current = first?.row;
    // A new list each time: a second press leads there again.
    setShown([...missing]);
    return first;
  };

  const marked = missing.filter(({ row }) => shown.some((one) => one.row === row));
  // The message goes with the first mark that does.
  const count = useRef(0);
  useEffect(() => {
    if (marked.length < count.current) endFailures();
    count.current = marked.length;
  }, [marked.length]);

  const marks = {
    missing: marked,
    /** True once for the row that the page has to go to, which may be drawn later than the others. */
    isGoal(row?: RowName) {
      const isReached = row !== undefined && row === goal.current;
      if (isReached) goal.current = undefined;
      return isReached;
    },
  };
  return [marks, showMissing] as const;
}

export type Marks = ReturnType<typeof useMissing>[0];

/** What the rows of a form learn from its page. */
export const FormContext = createContext<(Marks & { goTo: (row: View) => void }) | undefined>(
  undefined,
);
