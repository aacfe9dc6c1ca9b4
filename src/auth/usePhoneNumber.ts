/*
 * Keeps what is typed for phoneNumber, beginning with the known number or empty; a known number
 * that changes later doesn't replace it.
 */
import { useState } from 'react';

import { phoneNumber, type PhoneEntry, type PhoneNumberOptions } from './phoneNumber';

/** The phone number of a form. */
export function usePhoneNumber(
  countryId: number | undefined,
  options: Omit<PhoneNumberOptions, 'countryId'> = {},
) {
  const [entry, setEntry] = useState<PhoneEntry>({ typed: options.known?.mobile ?? '' });
  return phoneNumber(entry, setEntry, { countryId, ...options });
}
