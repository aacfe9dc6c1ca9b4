/*
 * Shows the controls with which a customer picks or counts something. One boolean drives the
 * switch and the two department cards, and one record holds the payment chosen in the first list.
 * The other two lists get neither a selection nor a handler from here. All three lists share the
 * same rows.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Choice } from '../../../src/components/choices/ChoiceRows';
import { ChooseItemList } from '../../../src/components/choices/ChooseItemList';
import { Counter } from '../../../src/components/choices/Counter';
import { PriceSlider } from '../../../src/components/choices/PriceSlider';
import {
  PrimaryDepartmanetCard,
  PrimaryDepartmanetCardBlue,
} from '../../../src/components/choices/PrimaryDepartmanetCard';
import { Switch } from '../../../src/components/choices/Switch';
import { strings } from '../../../src/core/localisation/Localization';
import { Page } from './Page';

/**
 * The rows differ on purpose in the fields they fill: an icon with a name, a price with a name,
 * and a picture with value in place of name. Their texts are looked up once, when the module
 * loads.
 */
const data: Choice[] = [
  { id: 1, name: strings('Wallet'), iconSvgName: 'Location' },
  { id: 2, name: strings('CashonDelivery'), price: 20 },
  { id: 3, value: strings('OnlinePayment'), imageUri: '/pictures/sheep.png' },
];

export function Choices() {
  // One card is checked by on and the other by !on, so exactly one of them is checked at a time.
  const [on, setOn] = useState(false);
  // Starts with the first row. The handler ignores an empty choice, so a payment, once set, can be
  // replaced but not cleared.
  const [payment, setPayment] = useState(data[0]);

  return (
    <Page>
      <View style={{ gap: 16, alignItems: 'center' }}>
        <Counter startCounter={0.5} counterSteps={0.1} />
        <Switch on={on} onChange={() => setOn(!on)} label={strings('gift')} />
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <PrimaryDepartmanetCard title={strings('Offers')} checked={on} />
          <PrimaryDepartmanetCardBlue title={strings('Offers')} checked={!on} />
        </View>
      </View>
      <View style={{ paddingTop: 60 }}>
        <PriceSlider />
      </View>
      <ChooseItemList
        headerTitle={strings('Payment method')}
        isRequired
        title={strings('Payment method')}
        data={data}
        singleChoice
        choosenCards={payment}
        onChooseCard={(chosen) => chosen && setPayment(chosen)}
      />
      <ChooseItemList title={strings('Region')} descriptopn={strings('Select')} data={data} />
      <ChooseItemList title={strings('Region')} data={data} autoClosed />
    </Page>
  );
}
