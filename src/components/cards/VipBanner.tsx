/*
 * Shows a pressable banner whose text depends on whether the customer is a VIP. Only the text
 * differs: icon, look and press handler are the same either way, so the caller decides where a
 * press leads.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { BackIcon } from '../buttons/BackIcon';
import { SVG } from '../icons/SVG';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

/**
 * Without isVIP the banner shows the invitation to become a special customer.
 */
interface VipBannerProps {
  isVIP?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const VipBanner = ({ isVIP = false, onPress, style }: VipBannerProps) => (
  <Touchable onPress={onPress} style={[styles.card, style]}>
    <SVG source="Vip" width={32} height={32} />
    <Text style={styles.text}>
      {strings(isVIP ? 'You are a special customer' : 'Become a special customer now')}
    </Text>
    <BackIcon />
  </Touchable>
);

/**
 * The text fills the free width and so keeps the last icon at the end.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 47,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  text: { ...textStyles.name, flex: 1 },
});
