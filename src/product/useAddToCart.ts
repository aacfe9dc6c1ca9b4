import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { loadCarts, tellNotAdded } from '../cart/carts';
import { useMissing } from '../components/fields/useMissing';
import { useCountry } from '../core/AppSettings';
import { strings } from '../core/localisation/Localization';
import { showSuccess } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import { roundSum } from '../core/sums';
import { showAlert } from '../platform/showAlert';
import { useAddedSound } from '../platform/useAddedSound';
import {
  calculateTotalPrice,
  cartAddRequest,
  missingChoices,
  type ProductChoices,
} from './choices';
import type { FullProduct } from './fullProduct';
import { addProductToCard } from './productRequests';

/** Puts a product into the cart as it is chosen. The page draws the prompt, and says where to go on. */
export function useAddToCart(product: FullProduct, choices: ProductChoices, isThirtyMin?: boolean) {
  const { isFocused } = useNavigation();
  const { id: country } = useCountry();
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  const playAdded = useAddedSound();
  const [isAdded, setIsAdded] = useState(false);
  const [addedTotal, setAddedTotal] = useState<number>();
  const missing = missingChoices(product, choices);
  const [marks, showMissing] = useMissing(missing);
  const total =
    roundSum(calculateTotalPrice(product, choices), country) * choices.quantity || undefined;

  const [add, isAdding] = useBusy(() =>
    addProductToCard(
      cartAddRequest(product, choices, isThirtyMin),
      () => {
        // It would open over whatever the customer has turned to.
        if (isFocused()) setIsAdded(true);
        else showSuccess(strings('Product has been added to your cart'));
        setAddedTotal(total);
        playAdded();
        loadCarts();
      },
      tellNotAdded,
    ),
  );

  const addProductToCardAction = whenSignedIn(() => {
    if (!showMissing()) return add();
    const lines = [strings('You need to select:'), ...missing.map(({ text }) => `- ${text}`)];
    showAlert('', lines.join('\n'), strings('Cancel'));
  });

  return {
    /** None where nothing has a price, or one can't be read. */
    total,
    addProductToCardAction,
    isAdding,
    marks,
    isAdded,
    /** Of what was added: the choices may have changed since. */
    addedTotal,
    closeAdded: () => setIsAdded(false),
    loginPrompt,
  };
}
