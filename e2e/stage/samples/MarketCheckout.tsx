/*
 * Lays out the cards of a market checkout on one scrolling page, with fixed sample data and a few
 * local states in place of a real cart. Once mounted, it puts the app in the market and sets the
 * currency. Several cards hang on the same state, so a press on one shows in others: `isHere`
 * drives an address, the one-day shipment, the like, the points and the wallet, while `text` fills
 * the notes, the promo code and two fields. The chosen day, time and tip flow on into the summary
 * cards below them.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { CardGrid } from '../../../src/cart/delivery/CardGrid';
import { OneDayShipment } from '../../../src/cart/delivery/OneDayShipment';
import { DriverTip } from '../../../src/checkout/DriverTip';
import { Notes } from '../../../src/checkout/Notes';
import { PaymentOptions } from '../../../src/checkout/PaymentOptions';
import { PromoCodes } from '../../../src/checkout/PromoCodes';
import { PaymentMethod, type DriverTipOption } from '../../../src/checkout/records';
import { CustomInputMarket } from '../../../src/components/fields/CustomInputMarket';
import { AppSettings } from '../../../src/core/AppSettings';
import { AppType } from '../../../src/core/AppType';
import { isRTL, strings } from '../../../src/core/localisation/Localization';
import { setAppType } from '../../../src/core/section';
import { myfonts } from '../../../src/core/theme/myfonts';
import { darvoMyColors } from '../../../src/core/theme/Theme';
import { InputFieldDarvo } from '../../../src/edition/account/InputFieldDarvo';
import { LocationCard } from '../../../src/edition/account/LocationCard';
import { CheckoutCardDarvo } from '../../../src/edition/checkout/CheckoutCardDarvo';
import { DateAndTimeCardDarvo } from '../../../src/edition/checkout/DateAndTimeCardDarvo';
import { DateAndTimeSelectedCardDarvo } from '../../../src/edition/checkout/DateAndTimeSelectedCardDarvo';
import { ProductOrderCard } from '../../../src/edition/checkout/ProductOrderCard';
import { SectionHeaderMarketCheckout } from '../../../src/edition/checkout/SectionHeaderMarketCheckout';
import { ShipingCardDarvo } from '../../../src/edition/checkout/ShipingCardDarvo';
import { TimeCardDarvo } from '../../../src/edition/checkout/TimeCardDarvo';
import { UsePoints } from '../../../src/edition/checkout/UsePoints';
import { UseWalletDarvo } from '../../../src/edition/checkout/UseWalletDarvo';
import { addressText, buildingText } from '../../../src/location/addressText';
import { Page } from './Page';

/**
 * The names are picked by `isRTL` when the module loads, so they keep that language for as long as
 * the module stays loaded.
 */
const address = {
  id: 1,
  name: isRTL ? 'بيت الجد' : 'Grandparents',
  branch: { id: 1, name: isRTL ? 'أبوظبي' : 'Abu Dhabi' },
  region: { id: 11, name: isRTL ? 'مدينة خليفة' : 'Khalifa City' },
  building_number: '12',
  apartment_num: '304',
};

/**
 * One price is a number and the other a string with decimals, so the delivery cards get both
 * forms. The ids are compared with `method` to mark the chosen card.
 */
const methods = [
  { id: 1, name: isRTL ? 'توصيل عادي' : 'Standard', price: 0 },
  {
    id: 2,
    name: isRTL ? 'توصيل مبرد حتى باب المنزل' : 'Cooled, right to the door',
    price: '1450.00',
  },
];
/**
 * Each date is key, title and chosen value at once, so the entries must differ from each other.
 * They run over the end of a month.
 */
const dates = ['2027-01-31', '2027-02-01', '2027-02-02'];
/**
 * These texts are also key and chosen value in two lists, so a duplicate would mark two cards and
 * clash as a key. Both lists disable the entry at index 0.
 */
const times = ['08:00 AM - 10:00 AM', '10:00 AM - 12:00 PM', '06:00 PM - 08:00 PM'];

/**
 * Spread into both order cards: the first adds a count and a like, the second a gift with its own
 * cost.
 */
const product = {
  productName: isRTL ? 'سرج التحمل الجلدي المصنوع يدوياً' : 'Endurance saddle, made by hand',
  companyName: isRTL ? 'بيت السروج' : 'Saddle House',
  productSize: isRTL ? '16 بوصة' : '16 inches',
  imageUri: '/pictures/products/lamb-chops.webp',
  price: '1450.00',
};

/** The cards of the market's checkout, as its pages show them. */
export function MarketCheckout() {
  // Shared by the promo code, the notes, the recipient's name and the contact number, so typing in
  // one of them changes the other three.
  const [text, setText] = useState('');
  // The wallet reads this the other way round: while it is true the points are active and the
  // wallet is not, and activating one of the two deactivates the other.
  const [isHere, setIsHere] = useState(true);
  // Starts at the id of the second method, so that card is marked at first. The selected-time card
  // further down takes `methods[1]` directly and does not follow this state.
  const [method, setMethod] = useState(2);
  const [day, setDay] = useState(dates[0]);
  // Starts at the second time because the first one is disabled in both lists, which share this
  // state and so mark the same time.
  const [time, setTime] = useState(times[1]);
  // Typed as a plain number instead of being inferred from the first value, so that it can hold
  // whichever method number the payment options hand to `setPayment`.
  const [payment, setPayment] = useState<number>(PaymentMethod.CreditCard);
  // Undefined until a tip is chosen, which the prices below count as 0.
  const [tip, setTip] = useState<DriverTipOption>();
  // Has the shape that `PromoCodes` takes for its codes. Key 1 in `applied` equals the id of the
  // first cart passed there, while the second cart, id 2, has no entry.
  const codes = {
    applied: { 1: 'KALVORA10' },
    text,
    setText,
    // Resolves at once and changes nothing, as `remove` does too, so `applied` stays the same
    // whatever is typed or pressed.
    apply: async () => {},
    isApplying: false,
    remove: () => {},
  };

  // Runs once, after the first render, so that render still happens under the app type that was
  // set before.
  useEffect(() => {
    setAppType(AppType.MARKET);
    AppSettings.setCurrency(strings('AED'));
  }, []);

  // Both texts are made from the one address and spread into the three location cards, which
  // differ only in their switches and handlers.
  const place = { address: addressText(address), addressDetails: buildingText(address) };

  // The prices near the end add up by hand: 2900 + 15 + 145.75 - 12.5 - 1035.25 = 2013. The tip is
  // added to that base and also passed by itself, so a tip of 10 gives a total of 2023. Whoever
  // changes one of the amounts has to change the 2013 with it. The total of the payment options,
  // 120.25, is separate from this sum.
  return (
    <Page>
      <View style={{ gap: 12, padding: 16, backgroundColor: darvoMyColors.grayBG }}>
        <LocationCard {...place} checked noDelete locationType={strings('House')} />
        <LocationCard
          {...place}
          enapleSwipe
          checked={isHere}
          locationType={strings('Work')}
          onPress={() => setIsHere(!isHere)}
        />
        <LocationCard {...place} noEdit noDelete />
        <SectionHeaderMarketCheckout
          title={strings('The day and time of receiving the request')}
          fontFamily={myfonts.Medium}
          onEdite={() => {}}
        />
        <OneDayShipment
          nearest={{
            day: '2027-01-31',
            slot: { from: '10:00 AM', to: '12:00 PM', available: true },
          }}
          on={isHere}
          onChange={() => setIsHere(!isHere)}
        />
        <CardGrid label={strings('Select Delivery Method')}>
          {methods.map(({ id, name, price }) => (
            <ShipingCardDarvo
              key={id}
              title={name}
              price={price}
              checked={id === method}
              onPress={() => setMethod(id)}
            />
          ))}
        </CardGrid>
        <CardGrid label={strings('Delivery Day')}>
          {dates.map((date) => (
            <DateAndTimeCardDarvo
              key={date}
              type="date"
              title={date}
              describtion={date}
              checked={date === day}
              onPress={() => setDay(date)}
            />
          ))}
        </CardGrid>
        <CardGrid label={strings('Delivery Time')}>
          {times.map((title, index) => (
            <TimeCardDarvo
              key={title}
              title={title}
              checked={title === time}
              disabled={index === 0}
              onPress={() => setTime(title)}
            />
          ))}
        </CardGrid>
        {times.map((title, index) => (
          <DateAndTimeCardDarvo
            key={title}
            title={title}
            checked={title === time}
            disabled={index === 0}
            onPress={() => setTime(title)}
          />
        ))}
        <DateAndTimeSelectedCardDarvo
          title={methods[1]!.name}
          date={day}
          time={time}
          price={methods[1]!.price}
        />
        <SectionHeaderMarketCheckout title={strings('Request review')} />
        <ProductOrderCard
          {...product}
          count={2}
          liked={isHere}
          onLike={setIsHere}
          onPress={() => {}}
        />
        <ProductOrderCard {...product} giftTitle={strings('Gift with product')} giftCost="12.50" />
        <SectionHeaderMarketCheckout title={strings('Have feedback?')} />
        <Notes value={text} onChangeText={setText} />
        <SectionHeaderMarketCheckout title={strings('Do you have a coupon? Save now')} />
        <PromoCodes
          carts={[
            { id: 1, details: [] },
            { id: 2, details: [] },
          ]}
          codes={codes}
        />
        <SectionHeaderMarketCheckout title={strings('Payment method')} />
        <UsePoints
          points={1250}
          equalCash={12.5}
          activatePoints={isHere}
          onActivate={() => setIsHere(true)}
          onDeActivate={() => setIsHere(false)}
        />
        <UseWalletDarvo
          amount={1035.25}
          walletApplied={!isHere}
          onActivate={() => setIsHere(false)}
          onDeActivate={() => setIsHere(true)}
        />
        <PaymentOptions
          paymentMethods={Object.values(PaymentMethod)}
          total={120.25}
          method={payment}
          onChooseMethod={setPayment}
        />
        <DriverTip tip={tip} onChoose={setTip} />
        <CheckoutCardDarvo
          prices={{
            subtotal: 2900,
            delivery: 15,
            tax: 145.75,
            discount_total: 0,
            points: { discount: 12.5 },
            used_balance: 1035.25,
            driver_tips: Number(tip?.amount ?? 0),
            total: 2013 + Number(tip?.amount ?? 0),
            carts: [],
          }}
        />
        <SectionHeaderMarketCheckout title={strings('Delivery')} iconSvgName="Delivery" />
        <InputFieldDarvo
          placeholder={strings('Recipients name')}
          value={text}
          onChangeText={setText}
        />
        <CustomInputMarket
          phoneInput
          placeholder={strings('contact number')}
          iconSvgName="Phone"
          value={text}
          onChangeText={setText}
        />
        <InputFieldDarvo
          placeholder={strings('Region')}
          inputType="none"
          list
          editable={false}
          onPress={() => {}}
        />
        <InputFieldDarvo placeholder={strings('Additional tips')} inputType="Optional" textArea />
      </View>
    </Page>
  );
}
