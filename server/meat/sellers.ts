import type { NamedProduct, ProductId } from './products';
import type { ShopId } from './shops';

/** What several shops sell. */
const sellers: { [id in ProductId]?: ShopId[] } = { 3: [2, 1], 5: [2, 1], 9: [2, 1], 15: [1, 2] };

/** Among several the customer chooses; without any the app itself sells it. */
export const sellersOf = ({ id, shop }: NamedProduct): ShopId[] =>
  sellers[id as ProductId] ?? (shop ? [shop] : []);
