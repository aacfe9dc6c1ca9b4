import { useState } from 'react';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { CustomInput } from '../../components/fields/CustomInput';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { showError } from '../../core/messages';
import type { ScreenProps } from '../../core/routes';
import { StepPage } from './StepPage';
import { stepStyles } from './stepStyles';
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
      <Text role="heading" style={stepStyles.title}>
        {strings('Enter the recharge amount')}
      </Text>
      <CustomInput
        placeholder={strings('Enter the amount')}
        value={amount}
        onChangeText={setAmount}
        keyboardType="decimal-pad"
        returnKeyType="done"
        onSubmitEditing={goOn}
      />
      <PrimaryButton title={strings('Recharge')} onPress={goOn} />
    </StepPage>
  );
}
