import { StyleSheet, View } from 'react-native';

import { DeliveryPointCard } from '../cart/delivery/DeliveryPointCard';
import type { DeliveryPoint } from '../cart/records';
import { Text } from '../components/Text';
import { whiteBox } from '../components/whiteBox';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

/** The pick-up point to which an order goes. */
export const SelectedPickupPoint = ({ point }: { point: DeliveryPoint }) => (
  <View style={[whiteBox, styles.box]}>
    {!!point.emirate_id?.name && <Text style={styles.emirate}>{point.emirate_id.name}</Text>}
    <DeliveryPointCard {...point} row checked />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 10 },
  emirate: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDarkNew },
});
