/*
 * Draws a dialog that confirms what was added to the cart, with suggested products above the
 * confirmation if there are any. It keeps no state: the caller decides whether it shows, and every
 * way out is a callback. A suggestion is the one thing that navigates from here, and it calls
 * `onClose` before it opens the product's page. Dialog and suggestions take their widths from one
 * constant, so that each product fills a page of the list.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '../components/buttons/Button';
import { SectionHeader } from '../components/headers/SectionHeader';
import { ItemList } from '../components/lists/ItemList';
import { Dialog } from '../components/modals/Dialog';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import type { Navigation } from '../core/routing/routes';
import { screenHeight, screenWidth } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';
import { AddedLine } from './AddedLine';
import { SuggestedProductRowCard } from './ProductCards';
import type { ProductCardProps } from './ProductTile';
import type { Product } from './records';

export interface AddToCartModalProps {
  /**
   * Pressing a button doesn't change this; the caller has to set it to false.
   */
  isVisible: boolean;
  /** What was added, where it is not a list of products. */
  name?: string;
  /**
   * Drawn as it comes, so the caller formats it. Like `name`, it is ignored once `productList` has
   * a line.
   */
  price?: number | string;
  /**
   * Goes before `name` and `price`; an empty list falls back to them. A line whose product is
   * missing still shows its price.
   */
  productList?: { product?: { name?: string }; price?: number | string }[];
  /**
   * When empty, the whole section with its heading is left out.
   */
  suggestedProducts?: Product[];
  /** What draws them. */
  card?: ComponentType<ProductCardProps>;
  /**
   * The colour behind the dialog, a translucent green unless given.
   */
  backdrop?: string;
  /**
   * Called alone, without `onClose`, so the handler has to hide the dialog as well as move on. The
   * same holds for `onCountinueShoping`.
   */
  onGoToCart: () => void;
  onCountinueShoping: () => void;
  /**
   * Called when the dialog is dismissed, but also before a suggested product opens and when a
   * suggested card asks for a sign-in.
   */
  onClose: () => void;
}

/** Confirms what went into the cart. The caller hides it. */
export function AddToCartModal({
  isVisible,
  name,
  price,
  productList = [],
  suggestedProducts = [],
  card = SuggestedProductRowCard,
  backdrop = 'rgba(38, 74, 43, 0.4)',
  onGoToCart,
  onCountinueShoping,
  onClose,
}: AddToCartModalProps) {
  // Colours the cart button's label only; it comes after `styles.label` and so overrides the
  // colour there.
  const { textColorInWhiteBG } = useMyColors();
  // Lines carry no id and the same product may appear twice, so the index serves as key.
  return (
    <Dialog
      isVisible={isVisible}
      label={strings('A new product has been added')}
      onClose={onClose}
      backdrop={backdrop}
      style={styles.card}
    >
      {suggestedProducts.length > 0 && (
        <SuggestedProducts products={suggestedProducts} card={card} onLeave={onClose} />
      )}
      <Text role="heading" style={styles.title}>
        {strings('A new product has been added')}
      </Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.lines}>
        {productList.length ? (
          productList.map((line, index) => (
            <AddedLine key={index} name={line.product?.name} price={line.price} />
          ))
        ) : (
          <AddedLine name={name} price={price} />
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          title={strings('go to cart')}
          onPress={onGoToCart}
          style={styles.button}
          titleStyle={[styles.label, { color: textColorInWhiteBG }]}
        />
        <View style={styles.rule} />
        <Button
          title={strings('Complete your shopping')}
          onPress={onCountinueShoping}
          style={styles.button}
          titleStyle={styles.label}
        />
      </View>
    </Dialog>
  );
}

interface SuggestedProductsProps {
  products: Product[];
  /**
   * Taken as `Card` below, since JSX treats a lower-case name as a built-in element.
   */
  card: ComponentType<ProductCardProps>;
  /** Called before another page opens. */
  onLeave: () => void;
}

/** One product a page. */
function SuggestedProducts({ products, card: Card, onLeave }: SuggestedProductsProps) {
  const navigation = useNavigation<Navigation>();
  const open = ({ id }: Product) => {
    // The dialog is told to go before the page is pushed, so that it doesn't stay in front of the
    // new page.
    onLeave();
    // Pushing opens a further product page even from a product page, so the way back leads to the
    // one before.
    navigation.push(...pages().product({ productId: id }));
  };

  // Signing in leads away from the dialog too, so a card's `onSignIn` gets `onLeave` directly.
  return (
    <View style={styles.suggested}>
      <SectionHeader title={strings('Suggested Products')} style={styles.header} />
      <ItemList
        horizontal
        showPageDots
        items={products}
        renderItem={({ item }) => (
          <Card
            product={item}
            onPress={() => open(item)}
            onSignIn={onLeave}
            style={styles.product}
          />
        )}
      />
    </View>
  );
}

/**
 * At most 350, with 10 left free on either side of narrow screens: 360 gives 340, 400 gives 350.
 * It is worked out once, when the module loads.
 */
const WIDTH = Math.min(350, screenWidth - 20);

/**
 * A product and its margins add up to one page: with a width of 340 that is 330 + 5 + 5. The card
 * takes at most nine tenths of the screen's height, 720 of 800, and beyond that the lines shrink
 * and scroll.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    maxHeight: screenHeight * 0.9,
    gap: 16,
    paddingTop: 24,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: myColors.white,
  },
  suggested: { paddingBottom: 16, borderBottomWidth: 1, borderColor: myColors.cardBorder },
  header: { marginBottom: 12, marginHorizontal: 16 },
  product: { width: WIDTH - 10, marginHorizontal: 5 },
  title: { ...textStyles.row, textAlign: 'center', color: myColors.textPrimary },
  // Many products scroll, so that the buttons stay in reach.
  scroll: { flexGrow: 0, flexShrink: 1 },
  lines: { gap: 8, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: myColors.cardBorder },
  button: { flex: 1, minHeight: 52, paddingHorizontal: 4 },
  label: { ...textStyles.name, color: myColors.textDark },
  rule: { width: 1, backgroundColor: myColors.cardBorder },
});
