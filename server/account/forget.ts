/*
 * Clears a customer out of the server's memory: first the sessions, then each book, then the
 * world's own lists and maps. Lists are replaced by filtered ones, so an array fetched earlier
 * still has the old entries. Anything new that is kept per customer must be added here too, or it
 * outlives them.
 */
import type { Comment } from '../market/ad';
import type { World } from '../world';
import type { SampleCustomer } from './sampleCustomers';

/**
 * Goes down through the replies at any depth. A comment of the customer goes with all replies
 * under it, even those by others.
 */
const commentsOfOthers = (comments: Comment[], id: number): Comment[] =>
  comments
    .filter(({ user }) => user !== id)
    .map((comment) => ({ ...comment, replies: commentsOfOthers(comment.replies, id) }));

/** Deletes a customer with all that the server knows of them. What others did with them stays theirs. */
export function forget(world: World, customer: SampleCustomer) {
  const { id } = customer;
  const isOfOthers = (entry: { customer: number }) => entry.customer !== id;
  world.signOut(customer);
  for (const book of Object.values(world.books)) {
    book.carts = book.carts.filter(isOfOthers);
    book.orders = book.orders.filter(isOfOthers);
    book.favourites.delete(id);
    book.bookmarks.delete(id);
    book.ads = book.ads.filter((ad) => ad.user !== id);
    // Needs the ads filtered just above: a room stays only if somebody else asked and its ad is
    // still there.
    book.rooms = book.rooms.filter(
      (room) => room.asker !== id && book.ads.some((ad) => ad.id === room.ad),
    );
    for (const ad of book.ads) ad.comments = commentsOfOthers(ad.comments, id);
  }
  world.customers = world.customers.filter((other) => other !== customer);
  world.extraMobiles = world.extraMobiles.filter(isOfOthers);
  world.addresses = world.addresses.filter(isOfOthers);
  world.cards = world.cards.filter(isOfOthers);
  world.ratingAnswers = world.ratingAnswers.filter(isOfOthers);
  world.reviews = world.reviews.filter(isOfOthers);
  world.transactions = world.transactions.filter(isOfOthers);
  world.referrals = world.referrals.filter(isOfOthers);
  world.notifications = world.notifications.filter(isOfOthers);
  for (const [token, owner] of world.passwordTokens) {
    if (owner === customer) world.passwordTokens.delete(token);
  }
  for (const [token, purchase] of world.purchases) {
    if (purchase.customer === customer) world.purchases.delete(token);
  }
  const { passwords, deviceTokens, languages, photos } = world;
  for (const entries of [passwords, deviceTokens, languages, photos]) entries.delete(id);
}
