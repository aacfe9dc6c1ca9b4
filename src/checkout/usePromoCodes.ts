import { useEffect, useState } from 'react';

import type { Cart } from '../cart/records';
import { tellFailure } from '../core/messages';
import { dispatch, useAppSelector } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { useBusy } from '../core/useBusy';
import { CHECK_PROMOCODE } from './checkoutRequests';

/** The codes that are applied to carts, one each at most, and the one being typed. */
export function usePromoCodes(carts: readonly Cart[]) {
  const [codes, setCodes] = useState<Record<number, string>>({});
  // The code of a cart goes with it.
  const applied = Object.fromEntries(
    carts.flatMap(({ id }) => (codes[id] ? [[id, codes[id]]] : [])),
  );
  const [typed, setTyped] = useState('');
  // The list of codes leaves the one that was picked in the store.
  const picked = useAppSelector(({ session }) => session.selectedCouponCode);
  const text = picked || typed;
  // It doesn't wait for another order.
  useEffect(
    () => () => void dispatch({ type: SessionActionTypes.SET_SELECTED_COUPON, data: '' }),
    [],
  );
  const setText = (next: string) => {
    setTyped(next);
    if (picked) dispatch({ type: SessionActionTypes.SET_SELECTED_COUPON, data: '' });
  };

  const [apply, isApplying] = useBusy(async () => {
    const code = text.trim();
    setText(code);
    if (!code) return;
    // It holds for the first cart that takes it.
    for (const { id } of carts) {
      const answer = await CHECK_PROMOCODE(id, code, undefined, tellFailure());
      if (!answer) return;
      const { exists, code: spelt = code } = answer.data;
      if (!exists) continue;
      setCodes((held) => ({ ...held, [id]: spelt }));
      // Another one may be in the field by now.
      setTyped((now) => (now === code ? '' : now));
      return;
    }
  });

  const remove = (cartId: number) => {
    setCodes(({ [cartId]: _, ...others }) => others);
    setText('');
  };

  return { applied, text, setText, apply, isApplying, remove };
}
