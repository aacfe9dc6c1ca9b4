/*
 * Works out where an order's driver is and who he is. The position comes from how long he has been
 * watched, as a share of DRIVE, along a road from a town near the door. driverOf needs that
 * position first, so an order without one has no driver.
 */
import { countries, type CountryName } from '../countries';
import { chance } from '../maps/chance';
import { alongRoad, roadBetween } from '../maps/route';
import { townNear } from '../maps/towns';
import type { Point } from '../places';
import type { OrderedCart, ShownOrder } from './order';
import { doorOf, DRIVE, lastCart, Step, stepOf } from './steps';

const names = [
  { en: 'Yousef Hamdan', ar: 'يوسف حمدان' },
  { en: 'Karim Nasser', ar: 'كريم ناصر' },
  { en: 'Bilal Aziz', ar: 'بلال عزيز' },
  { en: 'Omar Saeed', ar: 'عمر سعيد' },
];

/** How the numbers of mobile phones begin. */
const networks: Record<CountryName, string> = { uae: '50', oman: '9', saudi: '50', kuwait: '5' };

/** How far away the sellers are, in metres. */
const AWAY = 5000;

const sellerNear = (door: Point, { cart }: OrderedCart) =>
  townNear(door, AWAY, cart.source.shop ?? cart.source.restaurant ?? 0);

/** Where the driver is, once he has set out. */
export function driverPosition(shown: ShownOrder): Point | undefined {
  const { order } = shown;
  // Leaves out carts without a door, since they need no drive.
  const driven = { ...shown, shipments: shown.shipments.filter((cart) => doorOf(order, cart)) };
  if (!driven.shipments.length || stepOf(driven) < Step.OnTheWay) return undefined;
  const cart = lastCart(driven);
  const door = doorOf(order, cart)!;
  // On arrival the door itself is returned, so the share below stays under 1.
  if (cart.watched >= DRIVE) return door;
  const road = roadBetween(sellerNear(door, cart), door);
  return road && alongRoad(road, cart.watched / DRIVE);
}

export function driverOf(shown: ShownOrder) {
  const position = driverPosition(shown);
  if (!position) return undefined;
  const { id, order } = shown;
  // A chance of 0.5 gives 5,500,000; from 0 to below 1 the number keeps seven digits.
  const number = 1_000_000 + Math.floor(chance(id) * 9_000_000);
  const { phone_code } = countries[order.country];
  return {
    name: names[id % names.length],
    mobile: `+${phone_code}${networks[order.country]}${number}`,
    ...position,
  };
}
