import type { Source } from '../cart/sampleCart';
import { DONATIONS, SACRIFICES, type DepartmentId } from '../catalogue/departments';
import { listIn, textIn } from '../sentFields';
import type { Shipment } from './sums';

/** It takes off a percentage or an amount. */
export interface SampleCode {
  code: string;
  percentage?: number;
  value?: number;
  /** Where it holds only there. */
  department?: DepartmentId;
  /** Won by an invitation or on the wheel of luck, and offered to nobody else. */
  isWon?: true;
}

export const promoCodes: SampleCode[] = [
  { code: 'KALVORA10', percentage: 10 },
  { code: 'WELCOME50', value: 50 },
  { code: 'GRILL15', percentage: 15, department: 10 },
  { code: 'SACRIFICE200', value: 200, department: SACRIFICES },
  { code: 'FRIEND25', value: 25, isWon: true },
  ...[5, 10, 15, 20, 25, 30].map((percentage): SampleCode => ({
    code: `LUCK${percentage}`,
    percentage,
    isWon: true,
  })),
];

/** Nothing is taken off what goes to charities. */
export const holdsFor = ({ department }: SampleCode, source: Source) =>
  source.department !== DONATIONS &&
  (!department || (department === source.department && !source.isMarket));

export const findCode = (typed: unknown) =>
  promoCodes.find(({ code }) => code === textIn(typed).toUpperCase());

/** Never more than the goods cost. */
export const discountOf = ({ percentage = 0, value = 0 }: SampleCode, goods: number) =>
  Math.min(goods, (goods * percentage) / 100 + value);

/** Each code counts once, for the first cart that it holds for and that has none yet. */
export function applyCodes(shipments: Shipment[], sent: unknown) {
  const unused: string[] = [];
  for (const typed of listIn(sent).map(textIn).filter(Boolean)) {
    const code = findCode(typed);
    const isUsed = shipments.some((one) => one.code === code);
    const fitting = shipments.find((one) => code && !one.code && holdsFor(code, one.cart.source));
    if (fitting && !isUsed) fitting.code = code;
    else unused.push(typed);
  }
  return unused;
}
