import { useAppSelector } from '../core/store/appStore';
import type { Country } from '../location/records';

/** Nothing until the customer has chosen one. */
export const useChosenCountry = () =>
  useAppSelector(({ address: { currentCountry } }) =>
    currentCountry.name ? (currentCountry as Country) : undefined,
  );
