import type { CreditChoice } from '../../checkout/CreditRow';
import { PointsInput } from '../../checkout/PointsInput';

interface UsePointsProps extends CreditChoice {
  points?: number;
  /** What they are worth. */
  equalCash?: number;
  activatePoints: boolean;
}

/** Offers to pay an order of the market with loyalty points. */
export const UsePoints = ({ points, equalCash, activatePoints, ...choice }: UsePointsProps) => (
  <PointsInput {...choice} points={{ points, discount: equalCash }} usePoints={activatePoints} />
);
