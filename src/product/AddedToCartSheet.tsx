/*
 * Draws a bottom sheet that confirms an added product and offers the cart, more shopping or a
 * suggested product. Each way on closes the sheet with a number of its own: 1 for the cart, 2 for
 * shopping on, 3 for a suggestion. Only the suggestion navigates here, using the navigation object
 * that came with the payload; the two buttons just hand over their number.
 */
import { NavigationContext } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { CardRow } from '../components/lists/CardRow';
import { BottomSheet } from '../components/modals/BottomSheet';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import { closeSheet, type SheetProps } from '../core/routing/sheets';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { AddedLine } from './AddedLine';
import { ProductCard } from './ProductCards';

/**
 * Used when the sheet opens without a payload. It has no suggestions, so the part that needs
 * `navigation` isn't drawn then.
 */
const sample = { name: 'product Name', price: 'priduct price' };

/** Confirms that a product went into the cart, and asks where to go on. */
export function AddedToCartSheet({ sheetId, payload = sample }: SheetProps<'added-to-cart'>) {
  // The price is passed on as it is, so whoever opens the sheet formats it.
  const { name, price } = payload;

  return (
    <BottomSheet
      id={sheetId}
      label={strings('A new product has been added')}
      look="arched"
      style={styles.sheet}
    >
      <Text role="heading" style={styles.title}>
        {strings('A new product has been added')}
      </Text>
      <View style={styles.line}>
        <AddedLine name={name} price={price} />
      </View>
      {payload.suggestedProducts && (
        // A sheet stands outside of the pages.
        <NavigationContext.Provider value={payload.navigation}>
          <View>
            <CardRow
              title={strings('Suggested Products')}
              data={payload.suggestedProducts}
              renderItem={(product) => (
                <ProductCard
                  product={product}
                  onPress={() => {
                    // Uses the opener's navigation, the same object that the provider above gives
                    // to the cards. Pushing adds a page even if a product page is already open.
                    payload.navigation.push(...pages().product({ productId: product.id }));
                    // The 3 keeps this apart from both buttons. Closing for a sign-in passes no
                    // number at all, so code that reads the result has to expect undefined too.
                    closeSheet(sheetId, 3);
                  }}
                  onSignIn={() => closeSheet(sheetId)}
                />
              )}
            />
          </View>
        </NavigationContext.Provider>
      )}
      <View style={styles.buttons}>
        <CustomButton
          title={strings('go to cart')}
          fontSize={14}
          onPress={() => closeSheet(sheetId, 1)}
          style={styles.button}
        />
        <CustomButton
          opionalButton
          title={strings('Complete your shopping')}
          fontSize={14}
          onPress={() => closeSheet(sheetId, 2)}
          style={styles.button}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * A radius of 15 is half the height of 30, which makes the buttons' ends round. With `flex: 1` and
 * no minimum width, both stay equally wide however long their titles are.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 56, paddingBottom: 24 },
  title: { fontFamily: myfonts.Medium, fontSize: 18, textAlign: 'center', color: myColors.primary },
  line: { paddingHorizontal: 24 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  button: { flex: 1, minWidth: 0, height: 30, borderRadius: 15 },
});
