/*
 * Checks currentStep and shownSteps against the same rows of marks. A step's status is its index,
 * so digits can name the expected steps.
 */
import { currentStep, shownSteps } from './orderSteps';

/** One letter a step: "x" is done, "." is not, "?" does not say. */
const stepsOf = (marks: string) =>
  [...marks].map((mark, index) => ({
    status: String(index),
    checked: mark === '?' ? undefined : mark === 'x',
  }));

// In "xxxx.." four are done: an index above 4 - 3 = 1 keeps 2 and 3, and the open step 4 takes the
// third place.
test.each([
  ['', undefined, ''],
  ['.....', undefined, '012'],
  ['x...', '0', '012'],
  ['xx.', '1', '012'],
  ['xxx', '2', '12'],
  ['xxxx..', '3', '234'],
  ['x.x', '2', '012'],
  ['??', '0', '01'],
])('of the steps "%s" the present one is %s, and %s show', (marks, current, shown) => {
  const steps = stepsOf(marks);
  expect(currentStep(steps)?.status).toBe(current);
  expect(shownSteps(steps).map(({ status }) => status)).toEqual([...shown]);
});
