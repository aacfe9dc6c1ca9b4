import { randomUUID } from 'node:crypto';

import type { UserRecord } from '../src/auth/records';
import type { SavedNumber } from '../src/components/fields/CustomInputMarket';
import { sampleAddresses } from './addresses';
import type { SampleCart } from './cart/sampleCart';
import type { RatingAnswer, Review } from './catalogue/reviews';
import { sampleCards } from './checkout/savedCards';
import { sampleOrders } from './orders/sampleOrders';
import { samplePopups } from './popups';

/** A customer as the real servers send one. */
export interface SampleCustomer extends Omit<UserRecord, 'mobile' | 'is_verified' | 'is_vip'> {
  mobile?: string | null;
  /** "1" once the number is confirmed. */
  is_verified?: string;
  is_vip?: number;
}

/** Everything that changes while the server runs. */
export function createWorld() {
  const customer: SampleCustomer = {
    id: 1,
    first_name: 'Salem',
    last_name: 'Al Marri',
    email: 'salem@example.com',
    mobile: '501234567',
    country_code: '971',
    country_symbol: 'AE',
    image: '',
    is_verified: '1',
    is_vip: 0,
    balance: 250,
    points: 120,
  };

  let lastId = 1000;

  return {
    customers: [customer],
    /** By customer id. */
    passwords: new Map([[customer.id, 'kalvora']]),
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
    favourites: new Map([[customer.id, new Set([12, 61])]]),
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
