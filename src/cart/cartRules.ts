import { kindOf, type DepartmentKind } from '../catalogue/departmentKinds';
import type { Department } from '../catalogue/records';
import { ALL, allTab } from '../components/choices/allTab';
import { strings } from '../core/localisation/Localization';
import { currentServer, type ServerKind } from '../core/requests/server';
import type { Cart } from './records';

interface TabRules {
  /** They are ordered by themselves; the others share the tab of all. */
  apart: (DepartmentKind | undefined)[];
  /** Those others have tabs too, to order from one department alone. */
  hasTabForEach: boolean;
}
const tabRules: Record<ServerKind, TabRules> = {
  meat: {
    apart: ['feast', 'sacrifice', 'donation', 'gift', 'thirtyMinutes'],
    hasTabForEach: false,
  },
  market: { apart: ['clinic'], hasTabForEach: true },
};
const rules = () => tabRules[currentServer().kind];
const isApart = (department?: Pick<Department, 'id'>) => rules().apart.includes(kindOf(department));

/** In the order of the departments. */
export const tabsOf = (departments: readonly Department[]): Department[] => [
  allTab,
  ...departments.filter((department) => rules().hasTabForEach || isApart(department)),
];

/** Where the cart opens to show what comes from a department: on the tab of all, if that has it. */
export const tabWith = <D extends Pick<Department, 'id'>>(department?: D) =>
  isApart(department) ? department : undefined;

export const departmentsOf = (carts: readonly Cart[]) => [
  ...new Map(
    carts.flatMap(({ department }) => (department ? [[department.id, department]] : [])),
  ).values(),
];

export const cartsIn = (tab: Pick<Department, 'id'>, carts: readonly Cart[]) =>
  carts.filter(({ department }) =>
    tab.id === ALL ? !isApart(department) : department?.id === tab.id,
  );

export const linesIn = (tab: Pick<Department, 'id'>, carts: readonly Cart[]) =>
  cartsIn(tab, carts).reduce((sum, { details }) => sum + details.length, 0);

/** The one that the customer wants, else the first one with something in it. */
export function tabToShow(tabs: Department[], wanted: number | undefined, carts: readonly Cart[]) {
  const isFilled = (tab: Department) => linesIn(tab, carts) > 0;
  return (
    tabs.find((tab) => tab.id === wanted && (tab.id === ALL || isFilled(tab))) ??
    tabs.find(isFilled) ??
    tabs[0]!
  );
}

const piecesIn = (cart?: Cart) =>
  (cart?.details ?? []).reduce((sum, { quantity = 1 }) => sum + quantity, 0);

/** The first cart that holds more than it did before. */
export const grownCart = (before: readonly Cart[], now: readonly Cart[]) =>
  now.find((cart) => piecesIn(cart) > piecesIn(before.find(({ id }) => id === cart.id)));

/** Nothing where there is nothing to add up, or an amount is missing. */
export function _getTotalPrice(carts: readonly Cart[]) {
  const total = carts.reduce((sum, { subtotal = NaN }) => sum + subtotal, 0);
  return carts.length && !Number.isNaN(total) ? total : undefined;
}

/** The last cart that its shop doesn't deliver yet. */
export const _checkMinimum = (carts: readonly Cart[]) =>
  carts.findLast(({ minimum_cart = 0, subtotal = NaN }) => minimum_cart > subtotal);

/** Whose cart it is. The app itself sells where no shop does. */
export const sellerOf = (
  { restaurant, shop }: Pick<Cart, 'restaurant' | 'shop'>,
  itself = strings('from kalvora'),
) => restaurant?.name || shop?.name || itself;
