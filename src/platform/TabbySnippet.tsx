import { TabbyProductPageWidget, type Currency } from 'tabby-react-native-sdk';

import { useCountry, useCurrency } from '../core/AppSettings';
import { buildSettings } from '../core/buildSettings';
import { countryRules } from '../core/countries';
import { isRTL } from '../core/localisation/Localization';
import { sumText } from '../core/sums';

export interface TabbySnippetProps {
  price: number | string;
}

/** Tells what a price comes to in instalments. */
export function TabbySnippet({ price }: TabbySnippetProps) {
  const { id } = useCountry();
  const currency = useCurrency();
  return (
    <TabbyProductPageWidget
      price={sumText(Number(price), id)}
      // Prices may show the Arabic name of what the kit knows by a code.
      currency={countryRules(id).instalmentCurrency ?? (currency as Currency)}
      lang={isRTL ? 'ar' : 'en'}
      installmentsCount={4}
      merchantCode={buildSettings.tabbyMerchantCode}
      publicKey={buildSettings.tabbyPublicKey}
    />
  );
}
