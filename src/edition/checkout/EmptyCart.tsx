/*
 * Fills the page of a cart without lines: a notice with a button that leads to the home page, and
 * below it a row of suggested products. The suggestions load on their own, and the notice does not
 * wait for them.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { suggestedProducts } from '../../cart/cartRequests';
import { SVG } from '../../components/icons/SVG';
import { CardRow } from '../../components/lists/CardRow';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import { pages } from '../../core/routing/pages';
import type { Navigation } from '../../core/routing/routes';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';
import { ProductRowCard } from '../catalogue/ProductRowCard';

/** Shows where nothing is in the cart, with something to put into it. */
export function EmptyCart() {
  const { navigate } = useNavigation<Navigation>();
  // Without data the row gets an empty list. Neither loading nor a failure is shown, as the
  // suggestions are only an extra.
  const { data = [] } = useAnswer(suggestedProducts);

  // The home page is looked up at the press, and its result is spread because it holds the
  // arguments for navigate.
  return (
    <View style={styles.page}>
      <View style={styles.notice}>
        <SVG source="EmptyCart" />
        <Text role="heading" style={[textStyles.heading, styles.text]}>
          {strings('Your cart is empty!')}
        </Text>
        <Text style={[textStyles.remark, styles.text]}>
          {strings('Add the products you want to buy')}
        </Text>
        <SVG
          source="EmptyCartBtn"
          color={darvoMyColors.textColorInWhiteBG}
          onPress={() => navigate(...pages().home())}
          style={styles.button}
        />
      </View>
      <View>
        <CardRow
          title={strings('Suggestions for you from Kalvora')}
          data={data}
          renderItem={(product) => <ProductRowCard product={product} />}
        />
      </View>
    </View>
  );
}

/**
 * The page sets no padding at the sides, so the row of cards can run to the edges; the notice
 * brings its own.
 */
const styles = StyleSheet.create({
  page: { gap: 32, paddingVertical: 32 },
  notice: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  text: { textAlign: 'center' },
  button: { marginTop: 8 },
});
