/*
 * Renders the card with orders at given steps and checks the joined status and the date: a
 * repeated step shows once, and a date without a time stays as it came.
 */
import { screen } from '@testing-library/react';

import { show } from '../showInTest';
import { CollectionCard } from './CollectionCard';
import type { Order } from './records';

/**
 * Holds little more than the status history that the card reads.
 */
const orderAt = (status: string) => ({ id: 1, status: [{ status }], details: [] }) as Order;

test.each([
  [['Delivered', 'Delivered'], 'Delivered', '2026-12-27 13:05:59', '01:05 pm - 27/12/2026'],
  [['Delivered', 'On its way', 'Delivered'], 'Delivered - On its way', '03/04/2026', '03/04/2026'],
])('shipments that are %j stand under "%s", placed at %s', (steps, shown, placed, date) => {
  show(
    <CollectionCard type="collection" id={70412} created_at={placed} orders={steps.map(orderAt)} />,
  );
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.getByText(date)).toBeTruthy();
});
