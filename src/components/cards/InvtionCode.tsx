/*
 * Shows an invitation code in a pill, with a button at its end that hands the code to the
 * clipboard helper. Without a code, a hint in the placeholder colour takes its place. The
 * component keeps no state: text, colour and copied value all follow from the one prop.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { copyText } from '../../platform/clipboard';
import { Button } from '../buttons/Button';
import { Text } from '../Text';

/**
 * A missing code becomes an empty string, so both cases lead to the hint.
 */
interface InvtionCodeProps {
  inviteCode?: string;
  style?: StyleProp<ViewStyle>;
}

/** An invitation code with a button that copies it. */
export const InvtionCode = ({ inviteCode = '', style }: InvtionCodeProps) => (
  <View style={[styles.pill, style]}>
    <Text selectable numberOfLines={1} style={[styles.code, !inviteCode && styles.hint]}>
      {inviteCode || strings('Enter the coupon')}
    </Text>
    <Button
      title={strings('Copied')}
      onPress={() => copyText(inviteCode)}
      style={styles.button}
      titleStyle={styles.title}
    />
  </View>
);

/**
 * The pill is at least 44 high, even where h(41) gives less. Its button stretches to that height,
 * and the hidden overflow cuts the button's corners to the round ends.
 */
const styles = StyleSheet.create({
  pill: {
    width: w(248),
    minHeight: Math.max(44, h(41)),
    flexDirection: 'row',
    alignItems: 'stretch',
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 50,
    overflow: 'hidden',
    backgroundColor: myColors.white,
  },
  code: { ...textStyles.text, flex: 1, alignSelf: 'center', marginHorizontal: 16 },
  hint: { color: myColors.inputPlaceholder },
  button: { width: w(82), backgroundColor: myColors.primary },
  title: { ...textStyles.text, color: '#FFFFFF' },
});
