import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { OrderBlock } from './OrderBlock';
import type { OrderCollection } from './records';

/** Orders that were placed together, in a list. */
export function CollectionCard({ id, created_at, orders }: OrderCollection) {
  const { navigate } = useNavigation();
  return (
    <Touchable
      onPress={() => navigate(...pages().collection(orders))}
      style={[whiteBox, styles.card]}
    >
      <Text style={styles.heading}>{strings('Order status')}</Text>
      <OrderBlock title={strings('order number')} lines={[`#${id}`]} />
      <OrderBlock title={strings('The date of application')} lines={[created_at]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 10 },
  heading: {
    ...textStyles.text,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: myColors.cardBorder,
    color: myColors.textDark,
  },
});
