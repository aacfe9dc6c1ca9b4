/*
 * Puts the shared country question into its own sheet, where changing the location is the only
 * button.
 */
import { strings } from '../core/localisation/Localization';
import type { SheetProps } from '../core/routing/sheets';
import { CountryQuestion } from './CountryQuestion';

export const DifferentCountryError = ({ sheetId }: SheetProps<'different-country-error'>) => (
  <CountryQuestion id={sheetId} text={strings('YouCanNotChangeCountryMsg')} />
);
