import { currentCarts } from '../../cart/carts';
import { kindOf } from '../../catalogue/departmentKinds';
import { originKey } from '../../core/server';
import { dispatch, store } from '../../core/store/appStore';
import type { AppState } from '../../core/store/createAppStore';
import { blankGiftCard, type GiftCardState } from '../../core/store/giftCardReducer';

/** The card of the gifts that are in the cart now. On another server it waits for its own. */
export function currentGiftCard({ giftCard }: Pick<AppState, 'giftCard'> = store.getState()) {
  const { owner = originKey() } = giftCard;
  return owner === originKey() ? giftCard : blankGiftCard;
}

export function writeGiftCard(change: Partial<GiftCardState>) {
  const gifts = currentCarts().filter(({ department }) => kindOf(department) === 'gift');
  const carts = gifts.map(({ id }) => id);
  const data = { ...currentGiftCard(), ...change, carts, owner: originKey() };
  dispatch({ type: 'RESTORE_GIFT_CARD_DATA', data });
}
