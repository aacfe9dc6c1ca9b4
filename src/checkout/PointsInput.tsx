/*
 * Turns an offer of loyalty points into a `CreditRow`, passing the props of `CreditChoice` through
 * untouched.
 */
import { strings } from '../core/localisation/Localization';
import { CreditRow, type CreditChoice } from './CreditRow';
import type { PointsOffer } from './records';

interface PointsInputProps extends CreditChoice {
  /**
   * Without an offer, the row tells of 0 points and an amount of 0.
   */
  points?: PointsOffer;
  usePoints: boolean;
}

/** Offers to pay with loyalty points. */
export const PointsInput = ({ points, usePoints, ...choice }: PointsInputProps) => (
  <CreditRow
    {...choice}
    name={strings('My Points')}
    text={strings('You have {{points}} Points', { points: points?.points ?? 0 })}
    amount={points?.discount ?? 0}
    isUsed={usePoints}
  />
);
