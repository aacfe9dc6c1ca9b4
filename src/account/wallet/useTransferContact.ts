/*
 * Lets the customer pick a recipient, either from the earlier contacts or by adding a new party
 * whose number the server checks first. Both ways end in goOn, which opens the second step. The
 * check takes time, so each decision gets a number, and an answer that belongs to an older
 * decision is dropped.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useCustomer } from '../../auth/customer';
import { endFailures } from '../../core/failures';
import { strings, type TextKey } from '../../core/localisation/Localization';
import { localNumber } from '../../core/localNumber';
import { showError } from '../../core/messages';
import { errorText } from '../../core/requests/request';
import { useAnswer } from '../../core/requests/useAnswer';
import { checkContactTransfer, getTransferContacts } from '../accountRequests';
import type { TransferContact, TransferRecipient } from '../records';
import { isOwnNumber } from './walletRules';

interface TransferContactOptions {
  /** Opens the second step. */
  goOn: (user: TransferRecipient) => void;
  /** What is said of a number that nobody has. */
  unknown: TextKey;
}

/** The first step of a transfer: who gets the money. */
export function useTransferContact({ goOn, unknown }: TransferContactOptions) {
  const navigation = useNavigation();
  const customer = useCustomer();
  const contacts = useAnswer(customer && getTransferContacts);
  const [chosen, setChosen] = useState<TransferContact>();

  // An answer about a new party counts as long as the customer has decided nothing else.
  const decisions = useRef(0);
  // The number of the decision whose check is running, or 0 for none. Decisions count from 1, so 0
  // is free for that.
  const [checking, setChecking] = useState(0);
  // Makes running checks obsolete. Say a new party is decision 1 and the customer then taps a
  // contact, which is decision 2: the answer to 1 finds 1 !== 2 and does nothing.
  const decide = () => {
    endFailures();
    setChecking(0);
    return ++decisions.current;
  };

  // Shows the error itself, so callers just stop when it returns true.
  const isOwn = (mobile: string) => {
    const own = !!customer && isOwnNumber(mobile, customer);
    if (own) showError(strings('You cannot transfer to your number'));
    return own;
  };

  const next = () => {
    // The button is not disabled during a check, so a press may come with nobody chosen.
    if (!chosen) return;
    const { user_name: first_name, user_mobile: mobile } = chosen;
    // Customers may have no number any more.
    if (!mobile) return showError(strings('User not found'));
    if (isOwn(mobile)) return;
    decide();
    // A contact has a single name, which goes into first_name as a whole.
    goOn({ first_name, last_name: '', mobile });
  };

  return {
    choice: {
      contacts,
      chosen,
      choose(contact: TransferContact) {
        decide();
        setChosen(contact);
      },
    },
    async addParty(name: string, typed: string) {
      const mobile = localNumber(typed, customer?.country_code);
      if (!mobile) return showError(strings('Please enter valid phone number'));
      if (isOwn(mobile)) return;

      // Comes after the checks of the number, so a mistyped one does not cancel a check that is
      // still running.
      const decision = decide();
      // Focus counts too, or a late answer would open the second step over another page.
      const stillCounts = () => decision === decisions.current && navigation.isFocused();
      setChecking(decision);
      await checkContactTransfer(
        { name, mobile },
        ({ data: { exists, user } }) => {
          if (!stillCounts()) return;
          if (!exists) showError(strings(unknown));
          else if (!user) showError(strings('User not found'));
          else goOn({ ...user, mobile: user.mobile || mobile });
        },
        (failure) => {
          if (stillCounts()) showError(errorText(failure));
        },
      );
      // Clears the loading state if it still belongs to this check. A newer check may have put its
      // own number there, and its loading state must stay.
      setChecking((now) => (now === decision ? 0 : now));
    },
    button: {
      title: strings('Next'),
      onPress: next,
      loading: checking > 0,
      disabled: !chosen && !checking,
    },
  };
}
