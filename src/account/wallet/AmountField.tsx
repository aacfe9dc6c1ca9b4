/*
 * Lets an amount be typed, in the input component of the calling section, with an optional remark
 * below it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomInput } from '../../components/fields/CustomInput';
import type { MarkedFieldProps } from '../../components/fields/MarkedField';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { useMyColors } from '../../core/theme/Theme';

interface AmountFieldProps {
  /**
   * Stays text, so that a half-typed '12.' isn't changed under the customer's fingers; the caller
   * turns it into a number.
   */
  value: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  /** In the look of the section. */
  input?: ComponentType<MarkedFieldProps>;
  /** What is allowed. */
  note?: string;
}

/**
 * The rest props carry value, onChangeText and onSubmitEditing to the input untouched. The `!!`
 * keeps an empty note from landing as bare text in the View.
 */
export function AmountField({ input: Input = CustomInput, note, ...field }: AmountFieldProps) {
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <View style={styles.field}>
      <Input
        {...field}
        placeholder={strings('Enter the amount')}
        keyboardType="decimal-pad"
        returnKeyType="done"
      />
      {!!note && <Text style={[textStyles.smallRemark, { color }]}>{note}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
