/*
 * Draws a pressable strip about special customers, whose wording depends on whether the customer
 * is one already.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';

/**
 * With no properties at all it shows the invitation to become a special customer.
 */
interface VipBannerDarvoProps {
  /**
   * Changes the text alone; the icon and the press handler are the same in both cases.
   */
  isVIP?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const VipBannerDarvo = ({ isVIP = false, onPress, style }: VipBannerDarvoProps) => (
  <Touchable onPress={onPress} style={[styles.strip, style]}>
    <Text style={textStyles.name}>
      {strings(isVIP ? 'You are a special customer' : 'Become a special customer now')}
    </Text>
    <SVG source="Vip" width={24} height={24} color={darvoMyColors.blue2} />
  </Touchable>
);

/**
 * The radius of 22 is half the minimum height of 44, which gives fully rounded ends at that
 * height.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: darvoMyColors.blue2Light,
  },
});
