import type { SampleCustomer } from './account/sampleCustomers';
import type { SampleCart } from './cart/sampleCart';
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

/** What customers did on one server. No other server knows of it. */
const newBook = () => ({
  carts: [] as SampleCart[],
  /** The newest first. */
  orders: [] as SampleOrder[],
  /** Ids of the products that each customer likes, by customer id. */
  favourites: new Map<number, Set<number>>(),
  favouritesOf({ id }: SampleCustomer) {
    const ids = this.favourites.get(id) ?? new Set<number>();
    this.favourites.set(id, ids);
    return ids;
  },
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
  books['meat/uae'].favourites.set(1, new Set([12, 61]));
  return books;
}
