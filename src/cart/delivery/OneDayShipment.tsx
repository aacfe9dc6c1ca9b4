import { StyleSheet, View } from 'react-native';

import { Switch } from '../../components/choices/Switch';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { slotText } from '../../core/localisation/slotText';
import { w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import type { Cart, CheckoutSettings } from '../records';
import { checkIfDateOrDay } from './deliveryDays';

interface OneDayShipmentProps {
  /** What the first cart can have. */
  minSetting?: CheckoutSettings;
  isOneOtionForAllEnabled: boolean;
  setIsOneOtionForAllEnabled: (isEnabled: boolean) => void;
  seletctedDepartmentcartItems?: Pick<Cart, 'id'>[];
  handleCartItemsSettingsOptions: (
    cartId: number,
    field: 'shippingMethoud',
    value: undefined,
  ) => void;
}

/** Offers to have all carts delivered on one day. Whatever was chosen for them starts over. */
export function OneDayShipment({
  minSetting,
  isOneOtionForAllEnabled,
  setIsOneOtionForAllEnabled,
  seletctedDepartmentcartItems = [],
  handleCartItemsSettingsOptions,
}: OneDayShipmentProps) {
  const [nearest] = minSetting ? checkIfDateOrDay(minSetting) : [];
  const title = strings('Receive shipments in one day');

  const change = () => {
    for (const { id } of seletctedDepartmentcartItems) {
      handleCartItemsSettingsOptions(id, 'shippingMethoud', undefined);
    }
    setIsOneOtionForAllEnabled(!isOneOtionForAllEnabled);
  };

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.title}>
          {strings('Nearest time')} <Text style={styles.time}>{nearest?.title}</Text>
        </Text>
        <Text style={styles.time}>{slotText(minSetting?.delivery_times[0])}</Text>
      </View>
      <Switch on={isOneOtionForAllEnabled} onChange={change} label={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: w(26),
    padding: w(10),
    borderWidth: 1,
    borderColor: '#EDEDED',
    borderRadius: 10,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...textStyles.detail, color: myColors.black },
  time: { ...textStyles.detail, color: darvoMyColors.darvoBlueColor },
});
