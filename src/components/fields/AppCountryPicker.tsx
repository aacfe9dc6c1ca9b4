import type { ReactNode } from 'react';

import { CountryCodeModal } from './CountryCodeModal';

interface AppCountryPickerProps {
  callingCode?: string;
  /** Gets the calling code in a list of one, and the country's letters. */
  onSelectCountry?: (callingCodes: string[], letters: string) => void;
  arrow?: ReactNode;
}

/** The calling-code picker as phone fields hold it. */
export const AppCountryPicker = ({ onSelectCountry, ...label }: AppCountryPickerProps) => (
  <CountryCodeModal
    {...label}
    onSelect={({ phone_code, code }) => onSelectCountry?.([phone_code], code)}
  />
);
