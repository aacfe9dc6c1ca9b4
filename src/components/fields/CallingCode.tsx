import type { ReactNode } from 'react';

import { AppCountryPicker } from './AppCountryPicker';

/** What phone fields take besides. The number and its calling code are kept apart. */
export interface CallingCodeProps {
  /** The calling code that the caller keeps; without it the one chosen in the picker shows. */
  callingCode?: string;
  /** Gets the calling code in a list of one, and the country's letters. */
  onChangeCallingCode?: (callingCodes: string[], letters: string) => void;
  setCountryCode?: (letters: string) => void;
}

/** The part of a phone field that chooses the calling code. */
export const CallingCode = ({
  onChangeCallingCode,
  setCountryCode,
  ...picker
}: CallingCodeProps & { arrow?: ReactNode }) => (
  <AppCountryPicker
    {...picker}
    onSelectCountry={(callingCodes, letters) => {
      onChangeCallingCode?.(callingCodes, letters);
      setCountryCode?.(letters);
    }}
  />
);
