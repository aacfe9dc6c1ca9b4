/*
 * Has a button for each of a table of sheets and prints what the promise of the opened sheet
 * resolves to. A further button enters the market, so the sheets can also be opened in that
 * section.
 */
import { useState } from 'react';

import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { Text } from '../../../src/components/Text';
import { AppType } from '../../../src/core/AppType';
import { openSheet } from '../../../src/core/routing/sheets';
import { setAppType } from '../../../src/core/section';
import { Page } from './Page';

/**
 * Ids count from 1, so Butcher is 1 and Spices is 4.
 */
const departments = ['Butcher', 'Fish', 'Vegetables and fruits', 'Spices'].map((name, index) => ({
  id: index + 1,
  name,
  image: '/pictures/sheep.png',
}));

/** Opens each sheet and shows what it answers. */
export function Sheets() {
  // The first text tells a sheet that hasn't answered yet from one that closed without an answer.
  const [answer, setAnswer] = useState<unknown>('none yet');

  // The keys are both the titles and the React keys of the buttons. The values are functions, so a
  // sheet opens on the press and not while the page renders.
  const sheets: Record<string, () => Promise<unknown>> = {
    Menu: () => openSheet('menu-sheet'),
    'Code channels': () => openSheet('code-channels-sheet'),
    'Code by SMS': () => openSheet('code-channels-sheet', { showWhatsapp: 0, showSms: 1 }),
    'Phone number': () => openSheet('ask-phone-number', { onSaved: () => setAnswer('saved') }),
    Rating: () => openSheet('rate-order-sheet', { orderId: 1042 }),
    'Other country': () => openSheet('different-country'),
    'Other country, at an address': () => openSheet('different-country-error'),
    // This sheet gets the array itself as its parameter, not an object around it.
    Departments: () => openSheet('departments-list', departments),
    'Added to cart': () => openSheet('added-to-cart'),
    'Reason for removal': () => openSheet('market-delete-reason'),
  };

  // `JSON.stringify(undefined)` gives undefined, which `??` turns into "closed". A sheet that
  // answers null shows "null" instead.
  return (
    <Page>
      <Text role="status">{JSON.stringify(answer) ?? 'closed'}</Text>
      {Object.entries(sheets).map(([title, open]) => (
        <CustomButton key={title} title={title} onPress={() => open().then(setAnswer)} />
      ))}
      <CustomButton
        opionalButton
        title="Enter the market"
        onPress={() => setAppType(AppType.MARKET)}
      />
    </Page>
  );
}
