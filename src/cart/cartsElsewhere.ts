import { after } from '../core/after';
import { AppType } from '../core/AppType';
import { ApiClient, type Options } from '../core/requests/ApiClient';
import type { Failure } from '../core/requests/request';
import { currentServer, originKey, type Server } from '../core/requests/server';
import { emptyCart, getCart } from './cartRequests';
import { isFilled } from './carts';
import type { Cart } from './records';
import { cartsSettled, PATIENCE } from './underWay';

/** The customer's carts in the other section. Where its server doesn't answer there are none. */
export function cartsElsewhere() {
  const { country, kind } = currentServer();
  const other: Server = { country, kind: kind === 'meat' ? 'market' : 'meat' };
  const section = kind === 'meat' ? AppType.MARKET : AppType.KALVA;
  // The customer is served at the same place there.
  const { baseURL } = ApiClient.elsewhere(country, section);
  const options: Options = { baseURL, timeout: PATIENCE };
  let carts: Cart[] = [];

  return {
    current: () => carts,

    async load() {
      // Quantities that were changed there may still be on their way.
      await Promise.race([cartsSettled(originKey(other)), after(PATIENCE)]);
      const answer = await getCart(options);
      carts = answer?.data.filter(isFilled) ?? [];
    },

    /** Clears them at once. Gives back why some of them could not be, which stay. */
    async emptyAll() {
      const refusals: Failure[] = [];
      const left: Cart[] = [];
      const empty = (cart: Cart) =>
        emptyCart(cart, options, undefined, (failure) => {
          if (!failure.body) return;
          refusals.push(failure);
          left.push(cart);
        });
      await Promise.all(carts.map(empty));
      carts = left;
      return refusals;
    },
  };
}
