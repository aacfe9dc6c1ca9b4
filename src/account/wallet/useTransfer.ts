import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useCustomer } from '../../auth/customer';
import { doubtBalance, isBalanceOld, refreshCustomer } from '../../auth/session';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { showError, showSuccess, tellFailure } from '../../core/messages';
import { errorText, isInDoubt } from '../../core/requests/request';
import { useBusy } from '../../core/requests/useBusy';
import type { Routes } from '../../core/routing/routes';
import { useStayWhile } from '../../core/routing/useStayWhile';
import { usePrice } from '../../core/usePrice';
import { confirmTransfer } from '../accountRequests';
import type { TransferRecipient } from '../records';
import { amountProblem, amountTyped } from './walletRules';

interface TransferOptions {
  /** Says that it is done. */
  completeRoute: keyof Routes;
  /** The most that can be sent at once. */
  limit?: number;
}

/** The second step of a transfer: how much. */
export function useTransfer(
  { mobile }: TransferRecipient,
  { completeRoute, limit }: TransferOptions,
) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const price = usePrice();
  const balance = useCustomer()?.balance;
  const [amount, setAmount] = useState('');
  /** Nobody knows whether the last transfer went through; the balance tells, once it is loaded. */
  const [hasDoubt, setHasDoubt] = useState(false);
  const isOld = isBalanceOld.useValue();
  const mustLoad = balance === undefined;

  const limitText =
    limit === undefined
      ? undefined
      : joinParts([strings('The amount allowed for transfer is'), price(limit)], ' ');

  /** Takes the place of both steps, so that every way back leads to where the transfer began. */
  const complete = () => {
    const state = navigation.getState();
    const second = state?.routes.findIndex((route) => route.key === key) ?? -1;
    // A notification may have led the customer away meanwhile.
    if (!state || second < 0) {
      return showSuccess(strings('The amount has been transferred successfully'));
    }
    const routes = [
      ...state.routes.slice(0, second - 1),
      { name: completeRoute },
      ...state.routes.slice(second + 1),
    ];
    navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
  };

  const [send, isSending] = useBusy(async () => {
    if (mustLoad) return refreshCustomer(tellFailure());
    const problem = amountProblem(amount);
    if (problem) return showError(strings(problem));
    const transfer = { mobile, amount: amountTyped(amount) };
    if (limitText && Number(transfer.amount) > limit!) return showError(limitText);
    if (Number(transfer.amount) > Number(balance)) {
      return showError(strings("You don't have this amount in your balance"));
    }

    let isRefused = false;
    const answer = await confirmTransfer(transfer, undefined, (failure) => {
      isRefused = !isInDoubt(failure);
      if (isRefused) showError(errorText(failure));
    });
    // An answer without a status says nothing.
    const isSent = Number(answer?.status) === 200;
    const isUnclear = !isSent && !isRefused;
    setHasDoubt(isUnclear);
    if (isUnclear) {
      doubtBalance();
      return refreshCustomer();
    }
    refreshCustomer();
    if (isSent) complete();
  });
  useStayWhile(isSending);

  return {
    limitText,
    amount: {
      balance,
      isInDoubt: hasDoubt || isOld,
      value: amount,
      onChangeText: setAmount,
      onSubmitEditing: send,
    },
    button: {
      title: strings(mustLoad ? 'Show my balance' : 'send'),
      onPress: send,
      loading: isSending,
    },
  };
}
