/*
 * Joins a coupon field, the tickets of applied coupons and a row of offers through two pieces of
 * state. Browsing or pressing an offer only fills the field; a code joins the applied ones when
 * the field is activated. The status text lists the applied codes, so the effect of each step can
 * be read from the page.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { PointsProgress } from '../../../src/cart/PointsProgress';
import { ActivatedCopon } from '../../../src/checkout/ActivatedCopon';
import { CoponInput } from '../../../src/checkout/CoponInput';
import { Text } from '../../../src/components/Text';
import { strings } from '../../../src/core/localisation/Localization';
import { screenWidth } from '../../../src/core/theme/sizing';
import { Page } from './Page';

/**
 * One short and one long code, to show how a ticket copes with both.
 */
const offers = [
  { code: 'KALVA10', saves: `${strings('Discount Percentage')} 10%` },
  { code: 'RAMADAN-FAMILY-FEAST-2026', saves: `${strings('Discount Value')} 25` },
];

/** The field and the tickets as checkout shows them, and the tickets of the list of coupons. */
export function Coupons() {
  const [code, setCode] = useState('');
  // Browsing and then activating turns this into KALVA10 and EID25, and the status reads "KALVA10,
  // EID25". Removal filters by the text of the code, which is also the key of the ticket.
  const [applied, setApplied] = useState(['KALVA10']);

  // The progress of 0.7 matches the text beside it, since 350 / 500 = 0.7; both are fixed and must
  // be changed together.
  return (
    <Page>
      <CoponInput
        coponValue={code}
        onChangeText={setCode}
        onActivate={() => setApplied([...applied, code])}
        onBrowse={() => setCode('EID25')}
        style={{ marginHorizontal: 16 }}
      />
      {applied.map((coponText) => (
        <ActivatedCopon
          key={coponText}
          coponText={coponText}
          onRemove={() => setApplied(applied.filter((other) => other !== coponText))}
          style={{ alignSelf: 'center' }}
        />
      ))}
      <View style={{ flexDirection: 'row', justifyContent: 'space-evenly' }}>
        {offers.map(({ code: coponText, saves }) => (
          <ActivatedCopon
            key={coponText}
            noDelete
            coponText={coponText}
            coponDate={saves}
            onPress={() => setCode(coponText)}
            style={{ width: screenWidth / 2 - 10, minHeight: 80 }}
          />
        ))}
      </View>
      <PointsProgress
        addProductsWithPrice={`${strings('order cost')} 350 / 500`}
        progress={0.7}
        gettenPoints={strings('You have {{points}} Points', { points: 120 })}
      />
      <Text role="status">{applied.join(', ')}</Text>
    </Page>
  );
}
