import type { OrderStatus } from './records';

/** The last step that is done. Where the server marks none as done or not, the present one comes first. */
export const currentStep = (steps: OrderStatus[]) =>
  steps.some(({ checked }) => checked !== undefined)
    ? steps.findLast(({ checked }) => checked)
    : steps[0];

const SHOWN = 3;

/** The steps around the present one: the last two that are done, and the next. */
export function shownSteps(steps: OrderStatus[]) {
  const done = steps.filter(({ checked }) => checked).length;
  let taken = 0;
  return steps.filter(({ checked }, index) => {
    const isTaken = checked ? done < SHOWN || index > done - SHOWN : taken < SHOWN;
    if (isTaken) taken += 1;
    return isTaken;
  });
}
