/*
 * Lays out the parts of a checkout in one column and keeps in local state what the customer picks.
 * Each part gets its value and a setter from here, so a choice flows up into this component and
 * back down as props. The tip, the points and the wallet also feed the prices handed to Summary,
 * so changing any of them updates the total in the same render.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { CoponInput } from '../../../src/checkout/CoponInput';
import { DriverTip } from '../../../src/checkout/DriverTip';
import { NoAddress } from '../../../src/checkout/NoAddress';
import { Notes } from '../../../src/checkout/Notes';
import { PaymentOptions } from '../../../src/checkout/PaymentOptions';
import { PointsInput } from '../../../src/checkout/PointsInput';
import {
  PaymentMethod,
  type DriverTipOption,
  type InstalmentOption,
  type SavedCard,
} from '../../../src/checkout/records';
import { SectionHeader } from '../../../src/checkout/SectionHeader';
import { SelectedAddress } from '../../../src/checkout/SelectedAddress';
import { SelectedGiftAddress } from '../../../src/checkout/SelectedGiftAddress';
import { SelectedPickupPoint } from '../../../src/checkout/SelectedPickupPoint';
import { Summary } from '../../../src/checkout/Summary';
import { WalletInput } from '../../../src/checkout/WalletInput';
import { AppSettings } from '../../../src/core/AppSettings';
import { isRTL, strings } from '../../../src/core/localisation/Localization';
import { Page } from './Page';

/**
 * Serves both the ordinary and the gift address card. The names are picked by isRTL once, when the
 * module loads.
 */
const address = {
  id: 1,
  name: isRTL ? 'بيت الجد' : 'Grandparents',
  branch: { id: 1, name: isRTL ? 'أبوظبي' : 'Abu Dhabi' },
  region: { id: 11, name: isRTL ? 'مدينة خليفة' : 'Khalifa City' },
  building_number: '12',
  apartment_num: '304',
  receiver_name: isRTL ? 'سلمى' : 'Salma',
  mobile: '+971501234567',
};

/**
 * Despite its name, emirate_id holds a record with id and name, here the very object used as the
 * branch of the address. The coordinates are strings.
 */
const point = {
  id: 1,
  name: isRTL ? 'مسلخ بني ياس' : 'Baniyas',
  address: isRTL ? 'شارع 12، بني ياس غرب، أبوظبي' : '12 Street, Baniyas West, Abu Dhabi',
  lat: '24.31',
  lng: '54.63',
  emirate_id: address.branch,
};

/**
 * Gives one option for 3 payments and one for 4, each with its description in both languages,
 * whatever the current one is.
 */
const instalments = [3, 4].map((instalment) => ({
  instalment,
  description_en: `Split in ${instalment} payments`,
  description_ar: `قسمها على ${instalment} دفعات`,
}));

/** What the customer sees and chooses before an order, but for the carts. */
export function CheckoutParts() {
  // Undefined until the customer chooses, as are the card, the instalment and the tip, so the page
  // opens with nothing selected.
  const [method, setMethod] = useState<number>();
  const [card, setCard] = useState<SavedCard>();
  const [instalment, setInstalment] = useState<InstalmentOption>();
  const [tip, setTip] = useState<DriverTipOption>();
  const [code, setCode] = useState('');
  const [notes, setNotes] = useState('');
  const [hasPoints, setHasPoints] = useState(false);
  const [hasWallet, setHasWallet] = useState(false);
  // No tip counts as 0. Number matters because an amount that came as text would be joined to the
  // total by + instead of added.
  const driver_tips = Number(tip?.amount ?? 0);

  useEffect(() => {
    // Runs after the first render, and once only because the dependency list is empty.
    AppSettings.setCurrency(strings('AED'));
  }, []);

  // The total is worked out here and Summary receives it ready, so a new price line must go into
  // both the list and the sum. The start is 1100 + 15 + 55.25 = 1170.25. Points take off 12.5 and
  // the wallet 1035.25, which leaves 122.50 with both on; a tip of 10 would make that 132.50.
  // While points are off their entry is undefined, whereas an unused wallet is passed as 0.
  return (
    <Page>
      <View style={{ gap: 12, paddingHorizontal: 16 }}>
        <NoAddress onPress={() => {}} />
        <SelectedAddress address={address} />
        <SelectedGiftAddress address={address} />
        <SelectedPickupPoint point={point} />
        <SectionHeader title={strings('Enter the coupon')} />
        <CoponInput boxed coponValue={code} onChangeText={setCode} />
        <PointsInput
          points={{ points: 1250, discount: 12.5 }}
          usePoints={hasPoints}
          onActivate={() => setHasPoints(true)}
          onDeActivate={() => setHasPoints(false)}
        />
        <WalletInput
          wallet={1035.25}
          walletApplied={hasWallet}
          onActivate={() => setHasWallet(true)}
          onDeActivate={() => setHasWallet(false)}
        />
        <SectionHeader title={strings('Payment Method')} />
        <PaymentOptions
          paymentMethods={Object.values(PaymentMethod)}
          creditCards={[{ id: 5, card: '**** **** **** 4242' }]}
          instalments={instalments}
          total={120.25}
          method={method}
          card={card}
          instalment={instalment}
          onChooseMethod={setMethod}
          onChooseCard={setCard}
          onChooseInstalment={setInstalment}
        />
        <DriverTip tip={tip} onChoose={setTip} />
        <SectionHeader title={strings('Have feedback?')} />
        <Notes value={notes} onChangeText={setNotes} />
        <Summary
          prices={{
            subtotal: 1100,
            delivery: 15,
            tax: 55.25,
            driver_tips,
            discount_total: 0,
            points: hasPoints ? { used: 1250, discount: 12.5 } : undefined,
            used_balance: hasWallet ? 1035.25 : 0,
            total: 1170.25 + driver_tips - (hasPoints ? 12.5 : 0) - (hasWallet ? 1035.25 : 0),
            carts: [],
          }}
        />
      </View>
    </Page>
  );
}
