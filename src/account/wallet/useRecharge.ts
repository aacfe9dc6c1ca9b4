/*
 * Keeps the typed amount and checks it before the payment page opens. Nothing is requested here: a
 * problem is shown and ends the attempt, a good amount travels on as a route parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { endFailures } from '../../core/failures';
import { strings } from '../../core/localisation/Localization';
import { showError } from '../../core/messages';
import type { Navigation } from '../../core/routing/routes';
import { amountProblem, amountTyped } from './walletRules';

/** How much to add to the wallet. */
export function useRecharge() {
  const { navigate } = useNavigation<Navigation>();
  const [amount, setAmount] = useState('');

  const pay = () => {
    const problem = amountProblem(amount);
    if (problem) return showError(strings(problem));
    endFailures();
    // Passes on the normalised text, so "12,50" arrives as "12.50".
    navigate('ChargeBalance', { amount: amountTyped(amount) });
  };

  return {
    field: { value: amount, onChangeText: setAmount, onSubmitEditing: pay },
    button: { title: strings('Recharge'), onPress: pay },
  };
}
