import type { OrderStatus } from './records';

/** The last step that is done. Where the server marks none as done or not, the present one comes first. */
export const currentStep = (steps: OrderStatus[]) =>
  steps.some(({ checked }) => checked !== undefined)
    ? steps.findLast(({ checked }) => checked)
    : steps[0];
