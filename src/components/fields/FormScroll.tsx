import { useRef } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';

import { KeyboardScroll } from '../../platform/KeyboardScroll';
import { readFrom } from '../../platform/readFrom';
import { FormContext, type Marks } from './useMissing';

interface FormScrollProps extends ScrollViewProps {
  /** What `useMissing` says. */
  marks?: Marks;
}

/** Leaves the title of a row in sight, and keeps the row above the keyboard. */
const ABOVE = 64;

/** A page with fields, which goes to the rows that are missing. */
export function FormScroll({ marks, ...props }: FormScrollProps) {
  // Its types lack the method.
  const scroll = useRef<ScrollView & { getInnerViewRef: () => View }>(null);

  const goTo = (row: View) => {
    const page = scroll.current!;
    row.measureLayout(page.getInnerViewRef(), (_x, y) => page.scrollTo({ y: y - ABOVE }));
    readFrom(row);
  };

  return (
    <FormContext value={marks && { ...marks, goTo }}>
      <KeyboardScroll {...props} ref={scroll} />
    </FormContext>
  );
}
