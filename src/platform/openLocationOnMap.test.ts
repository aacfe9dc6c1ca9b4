/*
 * Checks the address handed to a mocked openLink, so that no map opens.
 */
import { openLink } from './openLink';
import { openLocationOnMap } from './openLocationOnMap';

jest.mock('./openLink', () => ({ openLink: jest.fn() }));

// Encoded, "&" and "#" stay inside the destination instead of adding a parameter or cutting it
// off.
test.each([
  ['24.4202', 54.579, '24.4202,54.579'],
  ['24.4&saddr=1', '54.5#', '24.4%26saddr%3D1,54.5%23'],
])('the way to %s, %s leads there and nowhere else', (lat, lng, place) => {
  openLocationOnMap({ lat, lng });
  expect(openLink).toHaveBeenLastCalledWith(`https://maps.google.com/maps?daddr=${place}`);
});

// Zero counts as missing, like an empty text.
test.each([
  [undefined, 54.579],
  ['24.4202', ''],
  [0, 0],
])('there is no way to %s, %s', (lat, lng) => {
  // Calls from the tests above would otherwise still count.
  jest.mocked(openLink).mockClear();
  openLocationOnMap({ lat, lng });
  expect(openLink).not.toHaveBeenCalled();
});
