/*
 * Checks that the same id means different departments on different servers, and that kinds lead
 * back to their ids.
 */
import type { ServerKind } from '../core/requests/server';
import { store } from '../core/store/appStore';
import { idOf, kindOf, type DepartmentKind } from './departmentKinds';

test.each<[ServerKind, number | undefined, DepartmentKind | undefined]>([
  ['meat', 2, 'sacrifice'],
  ['market', 2, 'clinic'],
  ['meat', 6, undefined],
  ['market', 6, 'gift'],
  ['market', undefined, undefined],
])('on the server of the %s department %s is "%s"', (kind, id, expected) => {
  // Must come first, since both lookups depend on the current server.
  store.dispatch({ type: 'CHANGE_SERVER', data: { country: 0, kind } });
  expect(kindOf({ id })).toBe(expected);
  if (expected) expect(idOf(expected)).toBe(id);
});
