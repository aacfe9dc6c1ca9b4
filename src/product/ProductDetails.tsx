/*
 * Loads a product and lets the customer set how it is wanted before it goes into the cart.
 * ProductDetails reads the route and asks for the product; ProductPage draws it once it has
 * arrived. useChoices holds the choices, which the sections alter through change and choose. The
 * same choices go into useAddToCart and useWaysOn, so these work from what is on the page. Parts
 * that a product does not offer, such as cooking, gift or donation, are left out.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { kindOf } from '../catalogue/departmentKinds';
import { ShopCard } from '../catalogue/ShopCard';
import { CustomButton } from '../components/buttons/CustomButton';
import { Counter } from '../components/choices/Counter';
import { SwitchRow } from '../components/choices/SwitchRow';
import { FormScroll } from '../components/fields/FormScroll';
import { Needed } from '../components/fields/Needed';
import { CardRow } from '../components/lists/CardRow';
import { Loaded } from '../components/lists/Loaded';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { useWhileHere } from '../core/requests/server';
import { useAnswer } from '../core/requests/useAnswer';
import { pages } from '../core/routing/pages';
import type { Navigation, ScreenProps } from '../core/routing/routes';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';
import { useTotalPrice } from '../core/usePrice';
import { AboutProduct } from './AboutProduct';
import { AddtoCart } from './AddtoCart';
import type { ProductChoices } from './choices';
import { ChooseWeight } from './ChooseWeight';
import { CookCard } from './CookCard';
import { Donation } from './Donation';
import type { FullProduct } from './fullProduct';
import { OptionSection } from './OptionSection';
import { ProductCard } from './ProductCards';
import { ProductMenu } from './ProductMenu';
import { getProductData } from './productRequests';
import { useAddToCart } from './useAddToCart';
import { useChoices } from './useChoices';
import { useWaysOn } from './useWaysOn';

/** A product, on which the customer chooses how it is wanted. */
export function ProductDetails({ navigation, route }: ScreenProps<'ProductDetails'>) {
  // The params can be missing, so they are read from an empty object then; without a productId no
  // request function is passed to useAnswer.
  const { productId = '', isFromRedeemGifts = false, is_thirty_min } = route.params ?? {};
  const shop = useWhileHere(route.params?.shop);
  const product = useAnswer(productId ? getProductData : undefined, productId, isFromRedeemGifts);

  return (
    <View style={defultStyles.containerNew}>
      <Loaded answer={product} onBack={navigation.goBack}>
        {(data) => <ProductPage product={data} shop={shop} isThirtyMin={!!is_thirty_min} />}
      </Loaded>
    </View>
  );
}

interface ProductPageProps {
  product: FullProduct;
  /** The shop that was chosen before the product. */
  shop?: ProductChoices['shop'];
  /**
   * An alternative product is opened with this as 1 or 0 in its route, so the mode carries over to
   * the next page.
   */
  isThirtyMin: boolean;
}

/**
 * Split from ProductDetails because its hooks need a product that is there, and hooks cannot be
 * called inside the callback given to Loaded.
 */
function ProductPage({ product, shop, isThirtyMin }: ProductPageProps) {
  const navigation = useNavigation<Navigation>();
  const totalPrice = useTotalPrice();
  // change takes the keys to alter, choose a section's id with the choice made in it. If the route
  // brought a shop, the list of shops is not drawn.
  const { choices, change, choose } = useChoices(product, shop);
  const adding = useAddToCart(product, choices, isThirtyMin);
  // While this is undefined the price row is left out; a total of 0 is still drawn.
  const { total } = adding;
  const waysOn = useWaysOn(product, choices, isThirtyMin);

  // A layout effect runs before the screen is painted, so the header does not first appear without
  // the product's name. It runs again when the product changes, which keeps title and menu on the
  // same one.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        title: product.name,
        headerRight: () => <ProductMenu product={product} />,
      }),
    [navigation, product],
  );

  // sub_product and available_shops can be missing. Their lengths are turned into booleans below,
  // as a bare 0 would be rendered, and React Native does not allow text outside a Text.
  const { sub_product, available_shops, quantity_settings } = product;
  // Donating takes both a department of the kind sacrifice and a product with allow_donate.
  const isSacrifice = kindOf(product.department) === 'sacrifice';

  // AddtoCart gets addedTotal and not the running total of the price row. An alternative product
  // is pushed on top of this page, so going back returns to this one.
  return (
    <FormScroll marks={adding.marks} contentContainerStyle={styles.page}>
      <AboutProduct product={product} />
      {!!sub_product?.length && (
        <ChooseWeight
          data={sub_product}
          choosenCard={choices.weight}
          onChooseCard={(weight) => change({ weight })}
        />
      )}
      {product.attributes.map((section) => (
        <OptionSection
          key={section.id}
          section={section}
          choice={choices.choosenItems[section.id]}
          onChoose={choose}
        />
      ))}
      {!shop && !!available_shops?.shops.length && (
        <Needed name="shop" style={styles.shops}>
          <CardRow
            title={available_shops.section_name}
            data={available_shops.shops}
            renderItem={(one) => (
              <ShopCard
                shop={one}
                choosen={one.id === choices.shop?.id}
                onPress={() => change({ shop: one })}
              />
            )}
          />
        </Needed>
      )}
      {product.available_restaurants.length > 0 && (
        <CookCard
          resturantsData={product.available_restaurants}
          productId={product.id}
          addResturant={choices.addResturant}
          resturantInfo={choices.resturantInfo}
          onChange={change}
        />
      )}
      {product.allow_gift && (
        <View style={styles.setIn}>
          <SwitchRow
            title={strings('Send As Gift')}
            on={choices.isGift}
            onPress={() => change({ isGift: !choices.isGift })}
          />
        </View>
      )}
      {isSacrifice && product.allow_donate && (
        <Donation
          partial_donate={choices.partial_donate}
          charity={choices.charity}
          onChange={change}
        />
      )}
      <View style={styles.row}>
        <Text style={styles.label}>{strings('Quantity')}</Text>
        <Counter
          countSize="medium"
          label={strings('Quantity')}
          count={choices.quantity}
          startCounter={quantity_settings.min}
          counterSteps={quantity_settings.step}
          onChangeCount={(quantity) => change({ quantity })}
        />
      </View>
      {total !== undefined && (
        <View style={styles.row}>
          <Text style={styles.label}>{strings('price')}</Text>
          <Text aria-live="polite" style={styles.total}>
            {totalPrice(total)}
          </Text>
        </View>
      )}
      <CustomButton
        title={strings('add to cart')}
        loading={adding.isAdding}
        onPress={adding.addProductToCardAction}
        mh={16}
        style={styles.add}
      />
      <CardRow
        title={strings('Alternative Products')}
        data={product.related_products}
        renderItem={(other) => (
          <ProductCard
            product={other}
            onPress={() =>
              navigation.push(
                ...pages().product({ productId: other.id, is_thirty_min: isThirtyMin ? 1 : 0 }),
              )
            }
          />
        )}
      />
      <AddtoCart
        {...waysOn}
        showCountryList={adding.isAdded}
        name={product.name}
        price={adding.addedTotal}
        onPressClose={adding.closeAdded}
      />
      {adding.loginPrompt}
    </FormScroll>
  );
}

/**
 * The page pads only top and bottom; rows and switches set their own side margins, which leaves
 * the lists of cards free to reach the edges.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
  },
  add: { alignSelf: 'stretch' },
  shops: { gap: 16 },
  setIn: { marginHorizontal: 16 },
  label: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
  total: { fontFamily: myfonts.SemiBold, fontSize: 18, color: myColors.primary },
});
