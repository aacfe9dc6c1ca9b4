/*
 * Checks that a link keeps only Latin digits and a leading plus.
 */
import { phoneLink } from './phoneLink';

// In the last row the plus follows digits, so it goes.
test.each([
  ['+971 50 123-4567', 'tel:+971501234567'],
  ['\u200E+971501234567', 'tel:+971501234567'],
  [501234567, 'tel:501234567'],
  ['٠٥٠ ١٢٣', 'tel:050123'],
  ['*#06#;ext=1+2', 'tel:0612'],
])('the number %p becomes %s', (number, link) => {
  expect(phoneLink(number)).toBe(link);
});
