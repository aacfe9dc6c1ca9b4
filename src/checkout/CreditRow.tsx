import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '../components/buttons/Button';
import { Text } from '../components/Text';
import { useWhiteBox } from '../components/whiteBox';
import { useIsMarket } from '../core/AppType';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';

/** What the offers of points and of the wallet have in common. */
export interface CreditChoice {
  onActivate?: () => void;
  onDeActivate?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface CreditRowProps extends CreditChoice {
  /** What a screen reader calls the credit. */
  name: string;
  text: string;
  /** What it is worth. */
  amount: number;
  isUsed: boolean;
}

/** Offers to pay a part of the order with what the customer has with us. */
export function CreditRow({
  name,
  text,
  amount,
  isUsed,
  onActivate,
  onDeActivate,
  style,
}: CreditRowProps) {
  const price = usePrice();
  const { textColorInWhiteBG: color, dullGreen = color } = useMyColors();
  const title = strings(isUsed ? 'Cancel' : 'Use');

  return (
    <View style={[useWhiteBox(), styles.row, style]}>
      <Text style={styles.text}>
        {text}
        {useIsMarket() ? '\n' : ' '}
        <Text style={{ color }}>({price(amount)})</Text>
      </Text>
      <Button
        title={title}
        label={`${title}: ${name}`}
        onPress={isUsed ? onDeActivate : onActivate}
        style={[styles.button, { backgroundColor: isUsed ? myColors.red : dullGreen }]}
        titleStyle={textStyles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 55, flexDirection: 'row', overflow: 'hidden' },
  text: {
    ...textStyles.paragraph,
    flex: 1,
    alignSelf: 'center',
    marginVertical: 8,
    marginHorizontal: 16,
    color: myColors.textPrimary,
  },
  button: { minWidth: 90, paddingHorizontal: 12 },
});
