/*
 * Puts the shared country question into its own sheet, here with signing out as a second answer.
 */
import { strings } from '../core/localisation/Localization';
import type { SheetProps } from '../core/routing/sheets';
import { CountryQuestion } from './CountryQuestion';

export const DifferentCountry = ({ sheetId }: SheetProps<'different-country'>) => (
  <CountryQuestion id={sheetId} text={strings('NotSameCountryMsg')} canSignOut />
);
