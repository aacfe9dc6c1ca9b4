/*
 * Checks that slashes and ampersands in values are escaped, the template's own kept.
 */
import { path } from './path';

test('nothing that comes into a path leads out of its place', () => {
  expect(path`shop/${'../user/delete'}?q=${'lamb & rice'}&page=${2}`).toBe(
    'shop/..%2Fuser%2Fdelete?q=lamb%20%26%20rice&page=2',
  );
});
