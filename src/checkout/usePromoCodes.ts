import { useEffect, useRef, useState } from 'react';

import type { Cart } from '../cart/records';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { errorText, type Failure } from '../core/requests/request';
import { useBusy } from '../core/requests/useBusy';
import { dispatch, store, useAppSelector } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { CHECK_PROMOCODE } from './checkoutRequests';

/** A cart that takes a code, and the code as the server spells it. */
interface Taker {
  cartId: number;
  code?: string;
}
type FindTaker = (carts: readonly Cart[], code: string) => Promise<Taker | undefined>;

/** Asks for one cart after the other. A refusal counts only if none takes the code. */
export async function firstTaker(
  carts: readonly Cart[],
  typed: string,
  /** Is called if no cart takes it, and the server has said no more than that. */
  onUnknown = () => showError(strings('This voucher is not available')),
): Promise<Taker | undefined> {
  const refusals: Failure[] = [];
  for (const { id: cartId } of carts) {
    const refused = (failure: Failure) => void refusals.push(failure);
    const answer = await CHECK_PROMOCODE(cartId, typed, undefined, refused);
    if (answer?.data.exists) return { cartId, code: answer.data.code };
  }
  const [refusal] = refusals;
  if (refusal) showError(errorText(refusal));
  else onUnknown();
  return undefined;
}

/** The codes that are applied to carts, one each at most, and the one being typed. */
export function usePromoCodes(carts: readonly Cart[], findTaker: FindTaker = firstTaker) {
  const codes = useAppSelector(({ cart }) => cart.promoCodes);
  // The code of a cart goes with it.
  const applied = Object.fromEntries(
    carts.flatMap(({ id }) => (codes[id] ? [[id, codes[id]]] : [])),
  );
  const [typed, setTyped] = useState('');
  // The list of codes leaves the one that was picked in the store.
  const picked = useAppSelector(({ session }) => session.selectedCouponCode);
  const text = picked || typed;
  // It doesn't wait for another order.
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      dispatch({ type: SessionActionTypes.SET_SELECTED_COUPON, data: '' });
    };
  }, []);
  const setText = (next: string) => {
    setTyped(next);
    if (picked) dispatch({ type: SessionActionTypes.SET_SELECTED_COUPON, data: '' });
  };

  const [apply, isApplying] = useBusy(async () => {
    const code = text.trim();
    setText(code);
    if (!code) return;
    // A cart has one code at most.
    const free = carts.filter(({ id }) => !applied[id]);
    const others = carts.filter(({ id }) => applied[id]);
    const taker = await findTaker([...free, ...others], code);
    // Another order begins without it.
    if (!taker || !isOpen.current) return;
    const { promoCodes } = store.getState().cart;
    const taken = taker.code ?? code;
    // No order takes the same one twice.
    if (!Object.values(promoCodes).includes(taken)) {
      const data = { ...promoCodes, [taker.cartId]: taken };
      dispatch({ type: CartActionTypes.SET_PROMO_CODES, data });
    }
    // Another one may be in the field by now.
    setTyped((now) => (now === code ? '' : now));
  });

  const remove = (cartId: number) => {
    const { [cartId]: _, ...data } = codes;
    dispatch({ type: CartActionTypes.SET_PROMO_CODES, data });
    setText('');
  };

  return { applied, text, setText, apply, isApplying, remove };
}
