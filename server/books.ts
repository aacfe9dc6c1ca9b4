import type { SampleCustomer } from './account/sampleCustomers';
import type { SampleCart } from './cart/sampleCart';
import type { SampleAd } from './market/ad';
import { sampleAds } from './market/sampleAds';
import { sampleRooms, type Room } from './market/sampleRooms';
import type { SampleOrder } from './orders/order';
import { sampleOrders } from './orders/sampleOrders';

/** One for each section and country. The 30 minutes ask that of the meat section. */
export const servers = [
  'meat/uae',
  'meat/oman',
  'meat/saudi',
  'meat/kuwait',
  'market/uae',
  'market/oman',
  'market/saudi',
] as const;

export type ServerName = (typeof servers)[number];

/** The ids of what a customer likes, by customer id. */
type Likes = Map<number, Set<number>>;

function likesOf({ id }: SampleCustomer, likes: Likes) {
  const ids = likes.get(id) ?? new Set<number>();
  likes.set(id, ids);
  return ids;
}

/** What customers did on one server. No other server knows of it. */
const newBook = () => ({
  carts: [] as SampleCart[],
  /** The newest first. */
  orders: [] as SampleOrder[],
  ads: [] as SampleAd[],
  /** The conversations about them. */
  rooms: [] as Room[],
  /** The products that each customer likes. */
  favourites: new Map() as Likes,
  favouritesOf(customer: SampleCustomer) {
    return likesOf(customer, this.favourites);
  },
  /** The ads that each customer has marked. */
  bookmarks: new Map() as Likes,
  bookmarksOf(customer: SampleCustomer) {
    return likesOf(customer, this.bookmarks);
  },
  /** What each customer last won on the wheel of luck. */
  luck: new Map<number, { prize: number; wonAt: Date }>(),
  cartsOf({ id }: SampleCustomer) {
    return this.carts.filter((cart) => cart.customer === id);
  },
  linesOf(customer: SampleCustomer) {
    return this.cartsOf(customer).flatMap(({ lines }) => lines);
  },
});

export type Book = ReturnType<typeof newBook>;

export function createBooks() {
  const entries = servers.map((server) => [server, newBook()]);
  const books: Record<ServerName, Book> = Object.fromEntries(entries);
  for (const order of sampleOrders()) books[`meat/${order.country}`].orders.push(order);
  for (const country of ['uae', 'oman', 'saudi'] as const) {
    books[`market/${country}`].ads = sampleAds(country);
    books[`market/${country}`].rooms = sampleRooms();
  }
  books['meat/uae'].favourites.set(1, new Set([12, 61]));
  return books;
}
