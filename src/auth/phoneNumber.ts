import { countryRules } from '../core/countries';
import { localNumber } from '../core/localNumber';
import { strings } from '../core/localisation/Localization';
import type { UserRecord } from './records';

/** A phone number while it is typed. */
export interface PhoneEntry {
  typed: string;
  /** The calling code, if another one than that of the country was picked. */
  picked?: { countryId?: number; callingCode: string; letters: string };
}

export interface PhoneNumberOptions {
  countryId: number | undefined;
  /** What the form starts with, if the customer is known. */
  known?: Pick<UserRecord, 'mobile' | 'country_code' | 'country_symbol'>;
  /** Over the tabs, where a picked calling code goes out with its "+". */
  inApp?: boolean;
}

/**
 * A phone number as it goes out, with the field that keeps it as it was typed. Its calling code is that
 * of the country until another one is picked.
 */
export function phoneNumber(
  entry: PhoneEntry,
  change: (entry: PhoneEntry) => void,
  { countryId, known, inApp = false }: PhoneNumberOptions,
) {
  const { typed, picked } = entry;
  const country = countryRules(countryId);
  const { letters, ...code } =
    picked && picked.countryId === countryId
      ? picked
      : {
          callingCode: known?.country_code || country.callingCode,
          letters: known?.country_symbol || country.letters,
        };
  const callingCode = inApp ? code.callingCode : code.callingCode.replace('+', '');

  return {
    mobile: localNumber(typed, callingCode),
    callingCode,
    letters,
    field: {
      phoneInput: true,
      placeholder: strings('Mobile number'),
      keyboardType: 'number-pad',
      value: typed,
      onChangeText: (text: string) => change({ ...entry, typed: text }),
      callingCode,
      onChangeCallingCode: ([chosen = '']: string[], ofCountry: string) =>
        change({ ...entry, picked: { countryId, callingCode: chosen, letters: ofCountry } }),
    } as const,
  };
}
