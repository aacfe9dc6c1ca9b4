/*
 * Shows the balance, the field for the amount and, if the last transfer is in doubt, a warning
 * below. It decides nothing about the transfer: the values come from the caller, and what is typed
 * goes back through the field's own props.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertText } from '../../components/AlertText';
import { Text } from '../../components/Text';
import { useWhiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { PageHeading } from '../PageHeading';
import { AmountField } from './AmountField';
import { stepStyles } from './stepStyles';

/**
 * Takes whatever AmountField takes. balance and isInDoubt are picked out first, and the rest is
 * passed on, so a new prop of the field needs no change here.
 */
interface TransferAmountProps extends ComponentProps<typeof AmountField> {
  /** Missing until the server has told it. */
  balance?: number | string;
  /** Nobody knows whether the last transfer went through. */
  isInDoubt: boolean;
}

/** Asks how much of the balance is to be sent. */
export function TransferAmount({ balance, isInDoubt, ...field }: TransferAmountProps) {
  const box = useWhiteBox();
  const { textColorInWhiteBG: color } = useMyColors();
  const price = usePrice();

  // The balance is compared with undefined and not tested for truth, because a balance of 0 has to
  // be shown too. The warning leaves the field as it is: the customer can still type while it
  // stands.
  return (
    <>
      <PageHeading>{strings('Enter the transfer amount')}</PageHeading>
      {balance !== undefined && (
        <Text style={stepStyles.text}>
          {strings('Your current balance')}{' '}
          <Text style={[stepStyles.strong, { color }]}>{price(balance)}</Text>
        </Text>
      )}
      <AmountField {...field} />
      {isInDoubt && (
        <View style={[box, styles.doubt]}>
          <PageHeading>{strings('Was the amount sent?')}</PageHeading>
          <AlertText style={stepStyles.text}>
            {strings('We got no answer. Please look at your balance before you send it again.')}
          </AlertText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  doubt: { gap: 8, padding: 16, borderColor: myColors.red },
});
