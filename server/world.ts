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
import { createBooks } from './books';
import type { RatingAnswer, Review } from './catalogue/reviews';
import { sampleCards } from './checkout/savedCards';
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
    /** The pictures and videos of posted ads. */
    adFiles: [] as Photo[],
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
    /** The carts, orders and hearts of each server. Whoever asks one finds its own in `request.book`. */
    books: createBooks(),
    cards: [...sampleCards],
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
    /** Never given twice, on any server. */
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
