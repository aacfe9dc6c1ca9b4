import { screen } from '@testing-library/react';

import { show } from '../showInTest';
import { CollectionCard } from './CollectionCard';
import type { Order } from './records';

const orderAt = (status: string) => ({ id: 1, status: [{ status }], details: [] }) as Order;

test.each([
  [['Delivered', 'Delivered'], 'Delivered'],
  [['Delivered', 'On its way', 'Delivered'], 'Delivered - On its way'],
])('shipments that are %j stand under "%s"', (steps, shown) => {
  show(
    <CollectionCard
      type="collection"
      id={70412}
      created_at="2026-12-27 13:05:59"
      orders={steps.map(orderAt)}
    />,
  );
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.getByText('01:05 pm - 27/12/2026')).toBeTruthy();
});
