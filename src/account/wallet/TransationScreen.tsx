import { useState } from 'react';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { strings } from '../../core/localisation/Localization';
import { showError } from '../../core/messages';
import type { ScreenProps } from '../../core/routes';
import { PageHeading } from '../PageHeading';
import { AmountField } from './AmountField';
import { StepPage } from './StepPage';
import { amountProblem, amountTyped } from './walletRules';

/** How much to add to the wallet. */
export function TransationScreen({ navigation }: ScreenProps<'TransationScreen'>) {
  const [amount, setAmount] = useState('');

  const goOn = () => {
    const problem = amountProblem(amount);
    if (problem) return showError(strings(problem));
    navigation.navigate('ChargeBalance', { amount: amountTyped(amount) });
  };

  return (
    <StepPage>
      <PageHeading>{strings('Enter the recharge amount')}</PageHeading>
      <AmountField value={amount} onChangeText={setAmount} onSubmitEditing={goOn} />
      <PrimaryButton title={strings('Recharge')} onPress={goOn} />
    </StepPage>
  );
}
