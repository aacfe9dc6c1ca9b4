/*
 * Finds and writes the gift card that belongs to the server in use. The store holds one card at
 * the front and the others in its parked list, told apart by owner. Writing puts the card of this
 * server in front and parks the rest.
 */
import { currentCarts } from '../../cart/carts';
import { kindOf } from '../../catalogue/departmentKinds';
import { originKey } from '../../core/requests/server';
import { dispatch, store } from '../../core/store/appStore';
import type { AppState } from '../../core/store/createAppStore';
import { blankGiftCard, giftCardsOf, type GiftCardState } from '../../core/store/giftCardReducer';

/** The card of the gifts that are in the cart now. Those of other servers wait for theirs. */
export function currentGiftCard({ giftCard }: Pick<AppState, 'giftCard'> = store.getState()) {
  const here = originKey();
  const cards = [giftCard, ...(giftCard.parked ?? [])];
  // A card without an owner counts as this server's. If none matches, the blank card is returned,
  // never undefined.
  return cards.find(({ owner = here }) => owner === here) ?? blankGiftCard;
}

export function writeGiftCard(change: Partial<GiftCardState>) {
  const owner = originKey();
  const gifts = currentCarts().filter(({ department }) => kindOf(department) === 'gift');
  const carts = gifts.map(({ id }) => id);
  // Leaves out this server's own card, which is written anew below, and any without an owner.
  // Otherwise a server could end up with two.
  const parked = giftCardsOf(store.getState().giftCard).filter(
    (card) => card.owner && card.owner !== owner,
  );
  // The order counts: change overrides the current card, while carts, owner and parked come last
  // so that neither can replace them. A card taken from the parked list thus gets the full list as
  // well.
  const data = { ...currentGiftCard(), ...change, carts, owner, parked };
  dispatch({ type: 'RESTORE_GIFT_CARD_DATA', data });
}
