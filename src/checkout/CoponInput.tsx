import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '../components/buttons/Button';
import { FieldBox } from '../components/fields/FieldBox';
import { FieldInput } from '../components/fields/FieldInput';
import { useWhiteBox, whiteBox } from '../components/whiteBox';
import { useIsMarket } from '../core/AppType';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';

interface CoponInputProps {
  coponValue?: string;
  onChangeText?: (text: string) => void;
  /** Applies the code: the button while there is one, and the send key at any time. */
  onActivate?: () => void;
  /** Opens the list of codes: the button while the field is empty. */
  onBrowse?: () => void;
  /** The code is being checked. */
  loading?: boolean;
  /** The look of the boxes of the checkout. */
  boxed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The field of a coupon's code, as wide as the room it stands in. */
export function CoponInput({
  coponValue = '',
  onChangeText,
  onActivate,
  onBrowse,
  loading,
  boxed = false,
  style,
}: CoponInputProps) {
  const isMarket = useIsMarket();
  const { textColorInWhiteBG: color, dullGreen } = useMyColors();
  const box = useWhiteBox();

  return (
    <FieldBox style={[styles.row, boxed ? box : styles.pill, style]}>
      <FieldInput
        value={coponValue}
        onChangeText={onChangeText}
        onSubmitEditing={onActivate}
        placeholder={strings('Enter the coupon')}
        returnKeyType="send"
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.text}
      />
      <Button
        title={strings(coponValue ? 'activation' : 'Browse')}
        loading={loading}
        spinnerColor={isMarket ? color : myColors.white}
        onPress={coponValue ? onActivate : onBrowse}
        style={[
          styles.button,
          isMarket ? styles.apart : { backgroundColor: boxed ? dullGreen : color },
        ]}
        titleStyle={[textStyles.button, isMarket && { color }]}
      />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 55, flexDirection: 'row', overflow: 'hidden' },
  pill: { ...whiteBox, borderRadius: 28 },
  text: { ...textStyles.field, flex: 1, marginHorizontal: 16 },
  button: { minWidth: 100, paddingHorizontal: 16 },
  apart: { borderStartWidth: 1, borderStartColor: myColors.cardBorder },
});
