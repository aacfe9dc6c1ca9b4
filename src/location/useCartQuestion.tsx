import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { currentCustomer } from '../auth/customer';
import { askForCarts, currentCarts, emptyAllCart } from '../cart/carts';
import { cartsElsewhere } from '../cart/cartsElsewhere';
import { DeleteCartItem } from '../components/modals/DeleteCartItem';
import { AppSettings } from '../core/AppSettings';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import { showBusyPage } from '../core/routing/keptPages';
import { showAlert } from '../platform/showAlert';
import { dropAddress } from './dropAddress';
import type { Address } from './records';
import { isElsewhere, isServedIn } from './servedPlace';

/** Questions are counted, wherever they are asked. */
let latest = 0;

/**
 * Carts are filled at one branch. Before an address takes the customer to another one those of both
 * sections have to go, and the customer may rather keep them.
 */
export function useCartQuestion() {
  const { isFocused } = useNavigation();
  const [asked, setAsked] = useState<{ answer: (isYes: boolean) => void }>();

  const mayClear = () => new Promise<boolean>((answer) => setAsked({ answer }));
  const answer = (isYes: boolean) => {
    setAsked(undefined);
    asked?.answer(isYes);
  };

  /**
   * Whether the customer moves to an address or place; undefined if it could not be decided. The carts
   * stay unless the move is accepted.
   */
  const askToMove = async (
    to: Partial<Address>,
    country = AppSettings.getCountryObj(),
    accept: () => Promise<unknown> = async () => true,
  ) => {
    const turn = ++latest;
    /** Whoever has chosen another place meanwhile stays there. */
    const acceptInTime = async () => {
      const isAccepted = await accept();
      return turn === latest ? isAccepted : undefined;
    };
    // Guests have no carts.
    if (!currentCustomer() || !isElsewhere(to, country)) return acceptInTime();
    // An order on its way needs its carts.
    if (showBusyPage()) return undefined;
    // It may have been in force before it was changed. Another country has addresses with the same ids.
    if (to.id && isServedIn(country)) dropAddress(to.id);
    const others = cartsElsewhere();
    const [failure] = await Promise.all([askForCarts(), others.load()]);
    if (failure) showAlert(errorText(failure));
    // Whoever has left the page stays as well.
    if (failure || !isFocused()) return undefined;

    let accepted: unknown;
    while (currentCarts().length || others.current().length) {
      if (!(await mayClear())) return false;
      accepted ??= await acceptInTime();
      if (!accepted) return undefined;
      const [refusal] = (await Promise.all([emptyAllCart(), others.emptyAll()])).flat();
      if (refusal) showAlert(errorText(refusal));
    }
    return accepted ?? acceptInTime();
  };

  const question = asked && (
    <DeleteCartItem
      isVisible
      fulltitle={strings('clear_cart')}
      yestitle={strings('Change')}
      onPressYes={() => answer(true)}
      notitle={strings('Cancel')}
      onPressClose={() => answer(false)}
    />
  );

  return { askToMove, question };
}
