/*
 * Shows the driver's picture and name beside a badge with a fixed text, whatever the order's
 * state. The card holds no state: rating is left to the owner, who turns the button on with
 * rateDriver and gets the tap through onPressRate.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface DriverStatusCardProps {
  driverName?: string;
  imageUri?: string;
  /** Shows the button that rates him. */
  rateDriver?: boolean;
  /**
   * Has an effect only together with rateDriver, since there is no button without it.
   */
  onPressRate?: () => void;
  /**
   * Goes to the outer view, so the owner can place the card without overriding its padding, colour
   * or shadow.
   */
  style?: StyleProp<ViewStyle>;
}

/** The driver who has brought an order. */
export const DriverStatusCard = ({
  driverName,
  imageUri,
  rateDriver = false,
  onPressRate = () => {},
  style,
}: DriverStatusCardProps) => (
  <View style={style}>
    <View style={styles.card}>
      <View style={styles.row}>
        <Picture uri={imageUri} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={textStyles.smallRemark}>{strings("The driver's name")}</Text>
          <Text style={textStyles.name}>{driverName}</Text>
        </View>
        <Text style={styles.badge}>{strings('sent delivered handed').trim()}</Text>
      </View>
      {rateDriver && (
        <CustomButton
          title={strings('Driver Rating')}
          onPress={onPressRate}
          style={styles.button}
        />
      )}
    </View>
  </View>
);

/**
 * The badge spreads the shared text style first, so that its own colour wins. Its limit of 45
 * percent leaves room for the name, which takes the remaining width, and hiding the overflow clips
 * the background to the round corners.
 */
const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: myColors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, gap: 2 },
  badge: {
    ...textStyles.smallRemark,
    maxWidth: '45%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    overflow: 'hidden',
    textAlign: 'center',
    color: myColors.primary,
    backgroundColor: myColors.primaryLight2,
  },
  button: { alignSelf: 'stretch', minWidth: 0 },
});
