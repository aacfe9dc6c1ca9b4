import { TabbyProductPageWidget, type Currency } from 'tabby-react-native-sdk';

import { useCountry, useCurrency } from '../core/AppSettings';
import { buildSettings } from '../core/buildSettings';
import { isRTL } from '../core/localisation/Localization';
import { sumText } from '../core/sums';

export interface TabbySnippetProps {
  price: number | string;
}

/** The kit wants a currency's code, while prices may show its Arabic name. By the country's id. */
const codes: Record<number, Currency | undefined> = { 0: 'AED', 2: 'SAR', 3: 'KWD' };

/** Tells what a price comes to in instalments. */
export function TabbySnippet({ price }: TabbySnippetProps) {
  const { id } = useCountry();
  const currency = useCurrency();
  return (
    <TabbyProductPageWidget
      price={sumText(Number(price), id)}
      currency={codes[id] ?? (currency as Currency)}
      lang={isRTL ? 'ar' : 'en'}
      installmentsCount={4}
      merchantCode={buildSettings.tabbyMerchantCode}
      publicKey={buildSettings.tabbyPublicKey}
    />
  );
}
