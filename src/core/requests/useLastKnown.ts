import { useState } from 'react';

/** The value, or the last one there was while the next is on its way. */
export function useLastKnown<T>(value: T | undefined) {
  const [known, setKnown] = useState(value);
  if (value !== undefined && value !== known) setKnown(value);
  return value ?? known;
}
