/*
 * Loads one product and lets the customer set it up and put it into the cart. The screen reads the
 * route and fetches; ProductPage gets the finished product and keeps the choices. The sections
 * show their part of these choices and report changes through change or choose, while useAddToCart
 * takes the same choices and supplies the total, the marks for the form and the action behind the
 * button. Once the product is added, a modal offers the way to the cart or back to shopping.
 */
import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { CounterDarvo } from '../../components/choices/CounterDarvo';
import { FormScroll } from '../../components/fields/FormScroll';
import { CommonHeader } from '../../components/headers/CommonHeader';
import { SectionHeaderMarket } from '../../components/headers/SectionHeaderMarket';
import { CardRow } from '../../components/lists/CardRow';
import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { useWhileHere } from '../../core/requests/server';
import { useAnswer } from '../../core/requests/useAnswer';
import { pages } from '../../core/routing/pages';
import type { Navigation, ScreenProps } from '../../core/routing/routes';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, defultStyles, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import type { ProductChoices } from '../../product/choices';
import { ChooseWeight } from '../../product/ChooseWeight';
import { CookCard } from '../../product/CookCard';
import type { FullProduct } from '../../product/fullProduct';
import { OptionSection } from '../../product/OptionSection';
import { ProductMenu } from '../../product/ProductMenu';
import { getProductData } from '../../product/productRequests';
import { useAddToCart } from '../../product/useAddToCart';
import { useChoices } from '../../product/useChoices';
import { useWaysOn } from '../../product/useWaysOn';
import { AboutGoods } from './AboutGoods';
import { AddtionalNotesDarvo } from './AddtionalNotesDarvo';
import { AddToCartModalDarvo } from './AddToCartModalDarvo';
import { ChooseWithOutDarvo } from './ChooseWithOutDarvo';
import { GiftProductCard } from './GiftProductCard';
import { ListingProductCard } from './ListingProductCard';
import { ProductCardDarvo } from './ProductCardDarvo';
import { ProductOptionsList } from './ProductOptionsList';
import { ShopCardMarket } from './ShopCardMarket';

/** A product of the shop edition, on which the customer chooses how it is wanted. */
export function ProductDetailsDarvo({ navigation, route }: ScreenProps<'ProductDetailsDarvo'>) {
  const { productId = '' } = route.params ?? {};
  const { top } = useSafeAreaInsets();
  const shop = useWhileHere(route.params?.shop);
  // Without an id no request function is handed over, so there is nothing to fetch.
  const product = useAnswer(productId ? getProductData : undefined, productId, false);

  // The header stands outside Loaded, so it is there whatever the state of the request; only the
  // menu in it waits for the product. The padding keeps the header clear of the status bar.
  return (
    <View style={[defultStyles.container, { paddingTop: top }]}>
      <StatusBar style="dark" />
      <CommonHeader navigation={navigation}>
        {product.data && <ProductMenu product={product.data} />}
      </CommonHeader>
      <Loaded answer={product}>{(data) => <ProductPage product={data} shop={shop} />}</Loaded>
    </View>
  );
}

interface ProductPageProps {
  product: FullProduct;
  /** The shop that was chosen before the product. */
  shop?: ProductChoices['shop'];
}

/**
 * Its hooks take a product that is already there. In the parent they would have to run before the
 * answer has come, since hooks can't be called on a condition.
 */
function ProductPage({ product, shop }: ProductPageProps) {
  // Other products are opened with push, which puts a new page on the stack even though it may be
  // this same screen. Going back then finds this page with its choices kept; navigate could change
  // the current page instead.
  const navigation = useNavigation<Navigation>();
  const priceText = usePrice();
  const { choices, change, choose } = useChoices(product, shop);
  // Has to follow useChoices, as the total and what is added depend on the choices of this render.
  // It also holds the state of the adding itself, which steers the button's spinner and the modal.
  const adding = useAddToCart(product, choices);
  const { moveToCartScreen } = useWaysOn(product, choices, false);

  // bundles, gifts and available_restaurants are read as lists that are there even when empty,
  // while sub_product and available_shops may be missing, hence the question marks further down.
  // These sections are drawn only when they have entries, so no title stands over nothing.
  const { bundles, gifts, sub_product, available_shops, available_restaurants } = product;
  // The chosen shop goes before the product's own. If the product comes from shop 7 and the
  // customer picks shop 9, the seller is 9, both for AboutGoods and for the card marked in the row
  // of shops; until then it is 7. When the route already brought a shop, that row isn't shown.
  const seller = choices.shop ?? product.shop;

  // The foot is a sibling of the scrolling form, so total, counter and button stay in view however
  // long the page gets. A product of the bundle is opened with the chosen shop passed on, an
  // alternative one without it, so that its page offers its own shops if it has any.
  return (
    <>
      <FormScroll marks={adding.marks} contentContainerStyle={styles.page}>
        <AboutGoods product={product} seller={seller} size={choices.weight} />
        {bundles.length > 0 && (
          <View style={styles.section}>
            <SectionHeaderMarket title={strings('Bundle content')} />
            {bundles.map((item) => (
              <ProductCardDarvo
                key={item.product.id}
                product={item.product}
                bundlesQty={item.quantity}
                onPress={() =>
                  navigation.push(
                    ...pages().product({ productId: item.product.id, shop: choices.shop }),
                  )
                }
              />
            ))}
          </View>
        )}
        {gifts.length > 0 && (
          <View style={styles.section}>
            <SectionHeaderMarket title={strings('Buy now to get')} />
            {gifts.map((gift, index) => (
              <GiftProductCard key={index} gift={gift} />
            ))}
          </View>
        )}
        {!!sub_product?.length && (
          <ChooseWeight
            look="open"
            data={sub_product}
            choosenCard={choices.weight}
            onChooseCard={(weight) => change({ weight })}
          />
        )}
        {product.attributes.map((section) => (
          <OptionSection
            key={section.id}
            look="open"
            ownContents={ownContents}
            section={section}
            choice={choices.choosenItems[section.id]}
            onChoose={choose}
          />
        ))}
        {!shop && !!available_shops?.shops.length && (
          <View>
            <CardRow
              title={available_shops.section_name}
              data={available_shops.shops}
              renderItem={(one) => (
                <ShopCardMarket
                  shop={one}
                  choosen={one.id === seller?.id}
                  onPress={() => change({ shop: one })}
                  style={styles.shop}
                />
              )}
            />
          </View>
        )}
        {available_restaurants.length > 0 && (
          <CookCard
            resturantsData={available_restaurants}
            productId={product.id}
            addResturant={choices.addResturant}
            resturantInfo={choices.resturantInfo}
            onChange={change}
          />
        )}
        <View>
          <CardRow
            title={strings('Alternative Products')}
            data={product.related_products}
            renderItem={(other) => (
              <ListingProductCard
                product={other}
                onPress={() => navigation.push(...pages().product({ productId: other.id }))}
              />
            )}
          />
        </View>
      </FormScroll>
      <View style={styles.foot}>
        <View style={styles.row}>
          <Text aria-live="polite" style={styles.total}>
            {adding.total && priceText(adding.total)}
          </Text>
          <CounterDarvo
            countSize="small"
            label={strings('Quantity')}
            countValue={choices.quantity}
            startCounter={product.quantity_settings.min}
            onChangeCount={(quantity) => change({ quantity })}
          />
        </View>
        <CustomButtonDarvo
          title={strings('add to cart')}
          loading={adding.isAdding}
          onPress={adding.addProductToCardAction}
          style={styles.add}
        />
      </View>
      <AddToCartModalDarvo
        isVisible={adding.isAdded}
        name={product.name}
        price={adding.addedTotal && priceText(adding.addedTotal)}
        suggestedProducts={product.suggested_products}
        onGoToCart={() => {
          // Closed before leaving: this page can stay mounted under the cart, and the modal would
          // still be open on return.
          adding.closeAdded();
          moveToCartScreen();
        }}
        onCountinueShoping={adding.closeAdded}
        onClose={adding.closeAdded}
      />
      {adding.loginPrompt}
    </>
  );
}

/**
 * Handed to each OptionSection, which draws these contents for the kinds of section named by the
 * keys. A component added here has to work with OptionProps: it shows the choice it is given and
 * reports a new one through onChoose. The map stands outside ProductPage, so it remains the same
 * object from one render to the next.
 */
const ownContents = {
  specifications: ProductOptionsList,
  without: ChooseWithOutDarvo,
  textarea: AddtionalNotesDarvo,
};

/**
 * The page itself has no padding at the sides; sections bring their own margin of 16, which leaves
 * rows of cards free to run to the edges of the screen. In the foot a long total shrinks before it
 * can push the counter out. The button's width is set to 'auto' because stretch has no effect on a
 * fixed width.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingBottom: 24 },
  section: { gap: 12, marginHorizontal: 16 },
  shop: { width: 220 },
  foot: {
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: myColors.cardBorder,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  total: { ...textStyles.heading, flexShrink: 1, color: darvoMyColors.textColorInWhiteBG },
  add: { alignSelf: 'stretch', width: 'auto' },
});
