import { TabbyProductPageWidget, type Currency } from 'tabby-react-native-sdk';

import { useCountry } from '../core/AppSettings';
import { buildSettings } from '../core/buildSettings';
import type { Language } from '../core/localisation/Localization';

export interface TabbySnippetProps {
  price: number | string;
  /** As prices show it. */
  currency: string;
  lang: Language;
}

/** The kit wants a currency's code, while prices may show its Arabic name. By the country's id. */
const codes: Record<number, Currency | undefined> = { 0: 'AED', 2: 'SAR', 3: 'KWD' };

/** Tells what a price comes to in instalments. */
export function TabbySnippet({ price, currency, lang }: TabbySnippetProps) {
  const { id } = useCountry();
  return (
    <TabbyProductPageWidget
      price={String(price)}
      currency={codes[id] ?? (currency as Currency)}
      lang={lang}
      installmentsCount={4}
      merchantCode={buildSettings.tabbyMerchantCode}
      publicKey={buildSettings.tabbyPublicKey}
    />
  );
}
