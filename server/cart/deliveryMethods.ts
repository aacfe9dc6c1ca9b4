import { DONATIONS, IN_30_MINUTES } from '../catalogue/departments';
import { isSacrifice, type Source } from './sampleCart';

/** The hours at which its slots begin, and how many hours each takes. */
interface Times {
  starts: number[];
  length: number;
}

const method = (id: number, en: string, ar: string, price: number, times: Times) => ({
  id,
  name: { en, ar },
  price,
  times,
});

export type DeliveryMethod = ReturnType<typeof method>;

const standard = method(1, 'Standard delivery', 'توصيل عادي', 15, {
  starts: [10, 12, 14, 16, 18, 20],
  length: 2,
});
const cooled = method(2, 'Cooled delivery', 'توصيل مبرد', 25, {
  starts: [9, 12, 15, 18],
  length: 3,
});
const evening = method(3, 'Evening delivery', 'توصيل مسائي', 20, {
  starts: [18, 19, 20, 21],
  length: 1,
});

export const atClinic = method(11, 'At the clinic', 'في العيادة', 0, {
  starts: [8, 10, 12, 16, 18, 20],
  length: 1,
});
const homeVisit = method(12, 'Home visit', 'زيارة منزلية', 60, {
  starts: [9, 12, 15, 18],
  length: 3,
});
const nightVisit = method(13, 'Night visit', 'زيارة ليلية', 110, {
  starts: [20, 22],
  length: 2,
});

/** These vets come from farm to farm. */
export const CARAVAN_VETS = 47;

/** Of those who don't offer the usual ones. */
const methodsOfShops: Record<number, DeliveryMethod[]> = {
  5: [standard],
  6: [standard, evening],
  8: [standard, evening],
  13: [standard],
  46: [atClinic, homeVisit],
  [CARAVAN_VETS]: [homeVisit, nightVisit],
};

/** None where there is nothing to choose. */
export function deliveryMethods(source: Source): DeliveryMethod[] {
  const { department, isDigital, shop, restaurant } = source;
  if (isDigital || department === DONATIONS || department === IN_30_MINUTES) return [];
  // The price of a sacrifice covers it.
  if (isSacrifice(source)) return [{ ...standard, price: 0 }, cooled];
  const seller = shop ?? restaurant;
  return methodsOfShops[seller ?? 0] ?? [standard, cooled, evening];
}
