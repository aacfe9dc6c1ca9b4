/*
 * Draws the shared shipping card with the market's corner radius; a style from the caller comes
 * later in the list and can override it.
 */
import { ShipingCard, type ShipingCardProps } from '../../cart/delivery/ShipingCard';
import { marketBox } from '../../components/whiteBox';

type ShipingCardDarvoProps = Omit<ShipingCardProps, 'iconSvgName' | 'iconColor' | 'size'>;

/** A shipping method of the market among others. */
export const ShipingCardDarvo = ({ style, ...card }: ShipingCardDarvoProps) => (
  <ShipingCard {...card} style={[{ borderRadius: marketBox.borderRadius }, style]} />
);
