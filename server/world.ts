import { randomUUID } from 'node:crypto';

import type { SavedNumber } from '../src/components/fields/CustomInputMarket';
import { sampleNotifications } from './account/notifications';
import type { Photo } from './account/photos';
import type { Purchase } from './account/purchases';
import { sampleReferrals } from './account/referrals';
import { sampleCustomers, type SampleCustomer } from './account/sampleCustomers';
import { sampleTransactions } from './account/wallet';
import { sampleAddresses } from './addresses';
import type { Language } from './answer';
import type { SampleCart } from './cart/sampleCart';
import type { RatingAnswer, Review } from './catalogue/reviews';
import { sampleCards } from './checkout/savedCards';
import { sampleOrders } from './orders/sampleOrders';
import { samplePopups } from './popups';

/** Everything that changes while the server runs. */
export function createWorld() {
  const customers = sampleCustomers();
  let lastId = 1000;

  return {
    customers,
    /** By customer id. */
    passwords: new Map(customers.map(({ id }) => [id, 'kalvora'])),
    /** Of customers, by their id. */
    photos: new Map<number, Photo>(),
    /** In which each customer uses the app, by customer id. */
    languages: new Map<number, Language>(),
    transactions: sampleTransactions(),
    /** By the token that a page of theirs carries. */
    purchases: new Map<string, Purchase>(),
    referrals: sampleReferrals(),
    notifications: sampleNotifications(),
    /** The code that was last sent to a phone number. */
    codes: new Map<string, string>(),
    /** Tokens of customers who may set a new password. */
    passwordTokens: new Map<string, SampleCustomer>(),
    /** Numbers that customers have beside their own, confirmed or not. */
    extraMobiles: [] as (SavedNumber & { customer: number; isConfirmed: boolean })[],
    addresses: sampleAddresses.map((address) => ({ ...address })),
    carts: [] as SampleCart[],
    orders: sampleOrders(),
    cards: [...sampleCards],
    /** Ids of the products that each customer likes, by customer id. */
    favourites: new Map([[1, new Set([12, 61])]]),
    /** Of customers who are still on their way through the questions about a shop. */
    ratingAnswers: [] as RatingAnswer[],
    /** What customers wrote about shops, the newest first. */
    reviews: [] as Review[],
    /** The banners that open over the home. */
    popups: [...samplePopups],
    /** Customers by the bearer token of their session. */
    sessions: new Map<string, SampleCustomer>(),
    /** Device tokens of the push service by customer id. */
    deviceTokens: new Map<number, string>(),
    /** Ids of the notifications that were tapped. */
    clickedNotifications: [] as string[],
    favouritesOf({ id }: SampleCustomer) {
      const ids = this.favourites.get(id) ?? new Set<number>();
      this.favourites.set(id, ids);
      return ids;
    },
    cartsOf({ id }: SampleCustomer) {
      return this.carts.filter((cart) => cart.customer === id);
    },
    linesOf(user: SampleCustomer) {
      return this.cartsOf(user).flatMap(({ lines }) => lines);
    },
    /** Never given twice. */
    newId: () => ++lastId,
    signIn(user: SampleCustomer) {
      const token = randomUUID();
      this.sessions.set(token, user);
      return token;
    },
    signOut(user: SampleCustomer) {
      for (const [token, customer] of this.sessions) {
        if (customer === user) this.sessions.delete(token);
      }
    },
  };
}

export type World = ReturnType<typeof createWorld>;
