/*
 * Checks route names and screens against the route tables, once through the types and once at run
 * time. A name in Routes that is neither in a table nor a tab stops the test from compiling, while
 * a screen exported but opened by no row makes it fail.
 */
import type { Routes } from '../../core/routing/routes';
import * as Screens from '../Screens';
import type { Tab } from '../tabs/tabNavigator';
import { auctionHomeRoutes } from './auction';
import * as market from './market';
import * as meat from './meat';
import { rootRoutes } from './root';
import * as signIn from './signIn';

const tables = [
  rootRoutes,
  ...Object.values(signIn),
  ...Object.values(meat),
  ...Object.values(market),
  auctionHomeRoutes,
];

/**
 * Takes a union apart member by member; keyof on the whole union would give only the keys its
 * members share.
 */
type ValueOf<Module> = Module extends unknown ? Module[keyof Module] : never;
type Table = typeof rootRoutes | ValueOf<typeof signIn | typeof meat | typeof market>;
type NamesOf<Each> = Each extends unknown ? keyof Each : never;
type Listed = NamesOf<Table> | Tab['name'];

test('every screen and every route name stands in a table', () => {
  // The types hold this part: a name that no table has is missing here.
  const unlisted: Record<Exclude<keyof Routes, Listed>, true> = {};
  expect(unlisted).toEqual({});

  // A string row opens the screen of its own name, an object row the one it names, so Menu counts
  // as EmptyPage.
  const opened = tables.flatMap((table) =>
    Object.entries(table).map(([name, row]) => (typeof row === 'string' ? name : row.screen)),
  );
  expect(opened).toEqual(expect.arrayContaining(Object.keys(Screens)));
});
