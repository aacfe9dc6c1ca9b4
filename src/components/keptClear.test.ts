/*
 * Checks where `wayClear` puts a message among the parts that are taken, given as extents in a
 * window 640 high.
 */
import { wayClear } from './keptClear';

const screen = { top: 0, bottom: 640 };
const tabBar = { top: 560, bottom: 640 };
const dockedButton = { top: 490, bottom: 550 };

test.each([
  ['where nothing stands', [], 540, 590],
  ['beside what stands higher', [{ top: 480, bottom: 530 }], 540, 590],
  ['above what is docked', [tabBar], 460, 510],
  ['above a docked button on a tab bar', [dockedButton, tabBar], 390, 440],
  ['below a button with room under it', [{ top: 507, bottom: 559 }], 567, 617],
  [
    'over the upper ones of many buttons',
    [tabBar, dockedButton, { top: 330, bottom: 480 }],
    390,
    440,
  ],
  ['over pages that are not laid out', [{ top: 0, bottom: 0 }], 540, 590],
])('a message shows %s', (_place, taken, top, bottom) => {
  // Height and offset of 50 put the message at 540 to 590; a tab bar from 560 lifts its foot to
  // 510, a way of 80.
  const way = wayClear(50, 50, screen, taken);
  expect([540 - way, 590 - way]).toEqual([top, bottom]);
});
