/*
 * Renders a long page of the app's components with fixed sample data, so that they can be seen and
 * tried together. The constants at module level are built once and reused by several cards, while
 * Components holds the state that lets fields, choices and dialogs respond. Several components
 * share one piece of that state, so a single tap can change more than one of them. AllComponents
 * puts the page into a stack made from the home routes and sets the currency after mounting.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { PackageCard } from '../../../src/account/vip/PackageCard';
import { DateAndTimeCard } from '../../../src/cart/delivery/DateAndTimeCards';
import { DateAndTimeSelectedCard } from '../../../src/cart/delivery/DateAndTimeSelectedCard';
import { ShipingCard } from '../../../src/cart/delivery/ShipingCard';
import { ItemOnCartDarvo } from '../../../src/cart/ItemOnCartDarvo';
import { PointsProgress } from '../../../src/cart/PointsProgress';
import { SecoundaryDepartmanetCard } from '../../../src/catalogue/CategoryCards';
import { FilterModal } from '../../../src/catalogue/FilterModal';
import { RatingCard } from '../../../src/catalogue/RatingCard';
import { sampleRestaurant } from '../../../src/catalogue/samples';
import { ShopCard } from '../../../src/catalogue/ShopCard';
import { ActivatedCopon } from '../../../src/checkout/ActivatedCopon';
import { CoponInput } from '../../../src/checkout/CoponInput';
import { CheckoutCard } from '../../../src/checkout/perCart/CheckoutCard';
import type { CheckoutSummary } from '../../../src/checkout/records';
import { ChooseLocation } from '../../../src/components/buttons/ChooseLocation';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { AdBanner } from '../../../src/components/cards/AdBanner';
import { CategoryCard } from '../../../src/components/cards/CategoryCard';
import { DonateCard } from '../../../src/components/cards/DonateCard';
import { DontKnowLocation } from '../../../src/components/cards/DontKnowLocation';
import { NoItemsInCard } from '../../../src/components/cards/NoItemsInCard';
import { ScuccessfulOrderCard } from '../../../src/components/cards/ScuccessfulOrderCard';
import { VipBanner } from '../../../src/components/cards/VipBanner';
import type { Choice } from '../../../src/components/choices/ChoiceRows';
import { ChooseItemList } from '../../../src/components/choices/ChooseItemList';
import { Counter } from '../../../src/components/choices/Counter';
import { PriceSlider } from '../../../src/components/choices/PriceSlider';
import { PrimaryDepartmanetCard } from '../../../src/components/choices/PrimaryDepartmanetCard';
import { CustomInput } from '../../../src/components/fields/CustomInput';
import { CustomInputDarvo } from '../../../src/components/fields/CustomInputDarvo';
import { SearchBar } from '../../../src/components/fields/SearchBar';
import * as headerTexts from '../../../src/components/headers/HeaderTexts';
import { SectionHeader } from '../../../src/components/headers/SectionHeader';
import { SVG } from '../../../src/components/icons/SVG';
import { PngImages } from '../../../src/components/PngImages';
import { AppSettings } from '../../../src/core/AppSettings';
import { strings } from '../../../src/core/localisation/Localization';
import type { ScreenProps } from '../../../src/core/routing/routes';
import { Slider } from '../../../src/home/Slider';
import { CountryAndRegionCard } from '../../../src/location/CountryAndRegionCard';
import { CountryTitle } from '../../../src/location/CountryTitle';
import { CustomInput2 } from '../../../src/location/CustomInput2';
import { LocationCard } from '../../../src/location/LocationCard';
import { loadLater } from '../../../src/navigation/later';
import { homeRoutes } from '../../../src/navigation/routes/meat';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { DriverRateModal } from '../../../src/orders/DriverRateModal';
import { DriverStatusCard } from '../../../src/orders/DriverStatusCard';
import { OrderCard } from '../../../src/orders/OrderCard';
import { OrderDetailsCard } from '../../../src/orders/OrderDetailsCard';
import { ProductOrderCard } from '../../../src/orders/ProductOrderCard';
import type { Order } from '../../../src/orders/records';
import { ReorderButton } from '../../../src/orders/ReorderButton';
import { StepIndicatorCard } from '../../../src/orders/StepIndicatorCard';
import {
  valuesOf,
  type Choice as OptionChoice,
  type ResturantInfo,
} from '../../../src/product/choices';
import { ChooseResturantModel } from '../../../src/product/ChooseResturantModel';
import { ChooseWeight } from '../../../src/product/ChooseWeight';
import { CookCard } from '../../../src/product/CookCard';
import { OptionSection } from '../../../src/product/OptionSection';
import { ProductCard } from '../../../src/product/ProductCards';
import { ProductDetailsImage } from '../../../src/product/ProductDetailsImage';
import type { Product, ProductWeight } from '../../../src/product/records';
import { ResturantCard } from '../../../src/product/ResturantCard';
import { ShowItemCard } from '../../../src/product/ShowItemCard';
import { Page } from './Page';

const imageUri = PngImages.imgTestUri;
/**
 * Taken once when the module loads, so re-renders keep the same moment. This is the full ISO form,
 * unlike the day/month/year text in order.
 */
const today = new Date().toISOString();
/**
 * Fills the callbacks to which the page has no reaction, and keeps one identity across renders.
 */
const nothing = () => {};

const sacrifices = 'أضاحي';
const unwanted = 'أشياء لا ترغب بها في الذبيحة';
const chooseCook = 'اختر المطعم الذي سيطهو';
const special = 'منتج مميز';
const goldPackage = 'الباقة الذهبية';
const byDepartment = 'تصفية حسب القسم';

/**
 * The callback runs for each of the three places, giving three separate objects that show the same
 * picture.
 */
const banners = Array.from({ length: 3 }, () => ({ image: imageUri }));

/**
 * Spread into both ItemOnCartDarvo and ProductOrderCard, and the source of the name in product, so
 * a change here reaches all three.
 */
const line = { imageUri, productName: 'نعيمي', companyName: 'من كالفورا', price: 1000 };

/**
 * The old price of 1500 lies above the price of 1000, so the sample describes a reduction of 500.
 */
const product: Product = {
  id: 1,
  name: line.productName,
  image: imageUri,
  price: 1000,
  old_price: 1500,
  department: { name: sacrifices },
};

/**
 * Used by both OrderCard samples, one with a ReorderButton inside and one without. The empty
 * status list stands for an order with no steps recorded, and the one detail has a quantity of 1.
 */
const order: Order = {
  id: 16688,
  date: new Date().toLocaleDateString('en-GB'),
  status: [],
  details: [{ product: { id: 1, image: imageUri }, quantity: 1, attributes: [] }],
};

/**
 * Gives ids 1, 2 and 3, where the second has no old price: the first and third describe a drop
 * from 1000 to 900, the second a plain price of 900.
 */
const weights: ProductWeight[] = [1000, undefined, 1000].map((old_price, index) => ({
  id: index + 1,
  weight: '6 - 8 كجم',
  age: '4 - 6 أشهر',
  price: 900,
  old_price,
}));

/**
 * Four choices with ids 1 to 4 and the same name: one bare, one with a price, one with a picture
 * and one with an icon. The extra fields are spread last, so an id or name among them would
 * replace the default.
 */
const extras: Choice[] = [{}, { price: 1000 }, { imageUri }, { iconSvgName: 'Location' }].map(
  (more, index) => ({ id: index + 1, name: 'تقطيع', ...more }),
);

/**
 * The three values share one text and differ in their ids, so the id is what tells them apart.
 */
const withoutParts = {
  id: 1,
  name: 'إزالة محتويات',
  section_name: 'without',
  description: unwanted,
  is_required: false,
  values: [1, 2, 3].map((id) => ({ id, value: 'الرأس' })),
};

/**
 * The values take over ids 1 to 3 from weights, and picks from this section go into the same
 * weight state that ChooseWeight uses. Keep the ids in step if either list changes.
 */
const packing = {
  id: 2,
  name: 'طريقة التغليف',
  section_name: 'packaging',
  is_required: false,
  values: weights.map(({ id, weight }) => ({ id, value: weight, image: imageUri })),
};

/**
 * The id is appended to the shared name, so the three rows can be told apart on screen.
 */
const restaurants = [1, 2, 3].map((id) => ({ id, name: `${sampleRestaurant.name} ${id}` }));

/**
 * The part that the three SectionHeader samples have in common; they add a subtitle, an icon, or a
 * subtitle with a picture.
 */
const orderAgain = { title: 'تريد طلب منتج طلبته من قبل؟', isAll: true, onPress: nothing };

/**
 * The total has to be kept in step by hand, as nothing here computes it: 100 + 20 + 5 is 125, less
 * 5 of discount and 10 for points leaves 110.
 */
const prices: CheckoutSummary = {
  subtotal: 100,
  delivery: 20,
  tax: 5,
  discount_total: 5,
  points: { discount: 10 },
  total: 110,
  carts: [],
};

const reasons = [
  { id: 1, title: 'منتجات مميزة' },
  { id: 2, title: 'توصيل سريع' },
];

/**
 * Takes the app's own home routes but supplies Components for Home, so a button such as VipBanner
 * can navigate to BeVIP from this page.
 */
const Pages = stackNavigator(homeRoutes, { screens: { Home: Components } });

/** The shared components below each other, with the same sample data in both languages. */
export function AllComponents() {
  // Runs once, after the first render has been committed, because the dependency list is empty.
  // The currency goes through strings, so it follows the language in use.
  useEffect(() => {
    loadLater();
    AppSettings.setCurrency(strings('AED'));
  }, []);
  return <Pages />;
}

/**
 * Owns the state behind the whole page; the components receive values and report changes through
 * callbacks, and a change re-renders the page from here.
 */
function Components({ navigation }: ScreenProps<'Home'>) {
  // Shared by the fields built from field, region and mobile, so typing in one shows in the
  // others, including those that are not editable. The search bar and the coupon have their own
  // state.
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');
  const [coupon, setCoupon] = useState('');
  // One flag for every component that spreads card: tapping any of them turns them all on or off.
  // The small ShipingCard also derives its icon colour from it.
  const [checked, setChecked] = useState(false);
  // Written from three places: ChooseWeight sets it, the packing section stores the first of its
  // chosen values in it, and the ResturantCard clears it. A pick from packing carries an id, a
  // value and an image but no price, since that is what its values hold.
  const [weight, setWeight] = useState<ProductWeight>();
  const [leftOut, setLeftOut] = useState<OptionChoice>();
  // Shared by the two ChooseItemList samples. The first stores a whole list; the second, with
  // singleChoice, reports one item or none, which is wrapped as a list of one or an empty list.
  // Picking in the second therefore replaces whatever was gathered in the first.
  const [listed, setListed] = useState<Choice[]>([]);
  // CookCard gets this flag back as addResturant, and its onChange flips the value without reading
  // an argument.
  const [isCooked, setIsCooked] = useState(false);
  // Starts empty and is filled step by step: onPick hands over just the changed fields, which are
  // spread over the earlier ones. Without the spread of cook, a later pick would drop what was
  // chosen before.
  const [cook, setCook] = useState<Partial<ResturantInfo>>({});
  // Names the one dialog that is open, or undefined for none, so opening one excludes the other
  // two.
  const [open, setOpen] = useState<'filter' | 'cooks' | 'rating'>();

  // Serves the filter and the restaurant dialog for both finishing and dismissing. It leaves cook
  // alone, so the picks are still there when the dialog opens again.
  const close = () => setOpen(undefined);
  // Spread first in the cards below, so their own title, price or size is added to the shared flag
  // and press handler.
  const card = { checked, onPress: () => setChecked(!checked) };
  // The const assertion keeps 'done' as a literal type; as a plain string it would not fit the set
  // of names that a text input accepts for its return key.
  const field = { value: text, onChangeText: setText, returnKeyType: 'done' } as const;
  // The later keys win over the spread ones, so returnKeyType ends up as 'next' although field
  // says 'done'. The value still comes from text.
  const region = {
    ...field,
    placeholder: strings('Region'),
    editable: false,
    returnKeyType: 'next',
    keyboardType: 'email-address',
  } as const;
  const mobile = { ...field, placeholder: strings('Mobile number') };
  // A function that returns an element, not the element itself. It is passed once alone and once
  // together with iconSvgName, to show the field with both.
  const pin = () => <SVG source="Location" width={20} height={20} />;

  // The first block walks over all exports of HeaderTexts and uses the export's name as key and
  // text. A new header component there gets its row without a change here, but an export that is
  // not a component would break the page. The slider's margin of -16 cancels the padding of 16
  // around the page, so it reaches both edges.
  return (
    <Page>
      <View style={{ gap: 12, paddingHorizontal: 16 }}>
        <SVG source="Logo" style={{ alignSelf: 'center' }} />

        <Heading text="Text Component" />
        {Object.entries(headerTexts).map(([name, HeaderText]) => (
          <HeaderText key={name} text={name} />
        ))}

        <Heading text="CountryAndRegion Component" />
        <CountryAndRegionCard title={strings('Region')} />
        <CountryAndRegionCard title={strings('Region')} imageUri={imageUri} />
        <CountryTitle title={strings('Region')} imageUri={imageUri} />

        <Heading text="Input Component" />
        <CustomInputDarvo {...mobile} />
        <CustomInput {...field} placeholder="اسم العنوان" />
        <CustomInput {...field} placeholder="رقم الشقة" inputType="Mandatory" />
        <CustomInput {...field} placeholder="اسم العنوان" inputType="Optional" />
        <CustomInput {...field} placeholder="اتجاهات إضافية" textArea />
        <CustomInputDarvo {...region} iconSvgName="Location" />
        <CustomInputDarvo {...region} leftComponet={pin} />
        <CustomInputDarvo {...region} iconSvgName="Location" leftComponet={pin} />
        <CustomInputDarvo {...mobile} iconSvgName="Location" phoneInput />
        <CustomInputDarvo {...mobile} iconSvgName="Location" secureInput />

        <Heading text="Button Component" />
        <CustomButton title={strings('Login')} />
        <CustomButton title={strings('Login')} opionalButton />
        <CustomButton title="إعادة الطلب" iconSvgName="Reload" />

        <Heading text="Home Component" />
        <SearchBar search={search} setSearch={setSearch} />
        <Slider data={banners} style={{ marginHorizontal: -16 }} />
        <VipBanner onPress={() => navigation.navigate('BeVIP')} />
        <SectionHeader {...orderAgain} subTitle="طلباتك السابقة" />
        <SectionHeader {...orderAgain} iconSvgName="Location" />
        <SectionHeader {...orderAgain} subTitle="طلباتك السابقة" imageUri={imageUri} />
        <CategoryCard title="هدايا" imageUri={imageUri} />
        <OrderCard order={order} showsCount onPress={nothing}>
          <ReorderButton orderId={order.id} />
        </OrderCard>
        <OrderCard order={order} showsCount onPress={nothing} />
        <OrderDetailsCard
          orderNumber="#16688"
          date={today}
          orderCount={3}
          totalOrderPrice={100}
          paymentMethoud="كاش"
          taxNumber={10098}
        />
        <DonateCard title="دار البر" describtion="جمعية خيرية" imageUri={imageUri} />
        <AdBanner imageUri={imageUri} />
        <ProductCard product={product} onPress={nothing} />
        <ShopCard shop={sampleRestaurant} onPress={nothing} />
        <SecoundaryDepartmanetCard {...card} title="أغنام" />
        <DateAndTimeCard {...card} title="اليوم" describtion="9/1/2022" />
        <DateAndTimeCard {...card} title="10 ص - 12 م" />
        <PrimaryDepartmanetCard {...card} title="أغنام" />
        <PrimaryDepartmanetCard {...card} title="6 - 8 كجم" />
        <PrimaryDepartmanetCard {...card} title="أغنام" />
        <ShipingCard {...card} title="سريع" price={20} />
        <ShipingCard
          {...card}
          title="المنزل"
          size="small"
          iconSvgName="LocationIcon"
          iconColor={checked ? 'white' : undefined}
        />
        <PriceSlider />
        <NoItemsInCard numberOfItems={0} title="لا توجد منتجات في السلة" />
        <NoItemsInCard numberOfItems={10} title="اذهب إلى السلة" />
        <CustomButton title={byDepartment} onPress={() => setOpen('filter')} />
        <FilterModal
          isVisible={open === 'filter'}
          filterTitle={byDepartment}
          filterData={[1, 2, 3, 4].map((id) => ({ id, name: sacrifices }))}
          filterButtonTitle="تصفية النتائج (38)"
          onPressFilter={close}
          onClose={close}
        />

        <ProductDetailsImage imageUri={imageUri} specialProductText={special} />
        <ProductDetailsImage
          imageUri={imageUri}
          specialProductText={special}
          isLimitedOffer
          formattedTime="25:10:09"
        />
        <ChooseWeight data={weights} choosenCard={weight} onChooseCard={setWeight} />
        <OptionSection
          section={withoutParts}
          choice={leftOut}
          onChoose={(_, chosen) => setLeftOut(chosen)}
        />
        <ChooseItemList
          canCompress={false}
          data={extras}
          choosenCards={listed}
          onChooseCard={setListed}
        />
        <ChooseItemList
          title="الاختيارات"
          descriptopn={unwanted}
          data={extras}
          singleChoice
          choosenCards={listed}
          onChooseCard={(chosen) => setListed(chosen ? [chosen] : [])}
        />
        <ShowItemCard
          {...card}
          imageUri={imageUri}
          title="من كالفورا"
          descriptopn={sacrifices}
          price={1000}
        />
        <OptionSection
          section={packing}
          choice={weight && [weight]}
          onChoose={(_, chosen) => setWeight(valuesOf(chosen)[0])}
        />
        <CookCard
          resturantsData={[]}
          productId={product.id}
          addResturant={isCooked}
          onChange={() => setIsCooked(!isCooked)}
        />
        <ItemOnCartDarvo {...line} />
        <ResturantCard
          title={sampleRestaurant.name}
          choosenCard
          onChooseCard={() => setWeight(undefined)}
          cookingData={{ data: [], loading: false, reload: nothing }}
          numberofPlates={0}
          onChoosePackage={nothing}
          onChangeNumberOfPlates={nothing}
        />
        <CustomButton title={chooseCook} onPress={() => setOpen('cooks')} />
        <ChooseResturantModel
          isVisible={open === 'cooks'}
          data={restaurants}
          productId={product.id}
          picked={cook}
          onPick={(change) => setCook({ ...cook, ...change })}
          onPressDone={close}
          onClose={close}
        />

        <CoponInput coponValue={coupon} onChangeText={setCoupon} />
        <ActivatedCopon coponText="KALVA10" coponDate="صالح حتى 30/12/2026" />
        <PointsProgress
          progress={0.7}
          addProductsWithPrice="أضف منتجات بقيمة 130 د.إ"
          gettenPoints="تحصل على 1000 نقطة"
        />
        <ChooseLocation title="إضافة عنوان جديد" iconSvgName="Location" />
        <LocationCard
          checked
          address="أبوظبي، مدينة خليفة، الإمارات"
          addressDetails="مبنى 55، شقة 10"
        />
        <CustomInput2 title={strings('Determine your location from the map')} />
        <RatingCard
          name={sampleRestaurant.name}
          imageUri={imageUri}
          comment="طعام رائع"
          time="2025-01-09"
          rating={5}
        />
        <DateAndTimeSelectedCard title="سريع" date="يصل اليوم" time="10 - 12" price={100} />
        <CheckoutCard prices={prices} />
        <ScuccessfulOrderCard orderNumber="#100" taxNumber={55} numberOFProducts={3} total={110} />
        <ProductOrderCard
          {...line}
          productSize="4 - 6 كجم"
          giftTitle="هدية"
          giftCost={50}
          count={2}
        />
        <StepIndicatorCard />
        <Counter countSize="large" startCounter={0} />
        <DriverStatusCard
          driverName="أحمد علي"
          imageUri={imageUri}
          rateDriver
          onPressRate={() => setOpen('rating')}
        />
        <DriverRateModal isVisible={open === 'rating'} rateData={reasons} onClose={close} />
        <DontKnowLocation />
        <PackageCard packageName={goldPackage} price={100} selected onPress={nothing} />
        <PackageCard packageName={goldPackage} price={100} onPress={nothing} />
      </View>
    </Page>
  );
}

/**
 * Separates the groups with the largest margins on the page's own headings, 30 above and below.
 * Being a const, it is not hoisted like a function, which works because Components reads it on
 * rendering, after the module has loaded.
 */
const Heading = ({ text }: { text: string }) => (
  <headerTexts.HeaderText1 text={text} style={{ marginVertical: 30 }} />
);
