import { useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';

import { readFrom } from '../../platform/readFrom';
import { FormContext, type Marks } from './useMissing';

export interface MarkingScrollProps extends ScrollViewProps {
  /** What `useMissing` says. */
  marks?: Marks;
}

/** Leaves the title of a row in sight, and keeps the row above the keyboard. */
const ABOVE = 64;

/** A page that goes to the rows that are missing. */
export function MarkingScroll({ marks, ...props }: MarkingScrollProps) {
  // Its types lack the method.
  const scroll = useRef<ScrollView & { getInnerViewRef: () => View }>(null);

  const goTo = (row: View) => {
    const page = scroll.current!;
    row.measureLayout(page.getInnerViewRef(), (_x, y) => page.scrollTo({ y: y - ABOVE }));
    readFrom(row);
  };

  return (
    <FormContext value={marks && { ...marks, goTo }}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scroll} />
    </FormContext>
  );
}
