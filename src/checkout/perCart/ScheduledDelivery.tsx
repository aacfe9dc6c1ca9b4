/*
 * Reads one cart's delivery choice from the store and shows it under a header with an edit link.
 */
import { strings, type TextKey } from '../../core/localisation/Localization';
import { useAppSelector } from '../../core/store/appStore';
import { SectionHeader } from '../SectionHeader';
import { ChosenDelivery } from './ChosenDelivery';

interface ScheduledDeliveryProps {
  cartId: number;
  title?: TextKey;
  iconSvgName?: string;
  /** Leads to where it was chosen. */
  onEdite: () => void;
}

/** How and when a cart comes, if that was chosen. */
export function ScheduledDelivery({
  cartId,
  title = 'The day and time of receiving the request',
  iconSvgName,
  onEdite,
}: ScheduledDeliveryProps) {
  // The entry is looked up by cart id and may be absent. A method or day without a time counts as
  // not chosen, and then the header is left out as well.
  const chosen = useAppSelector(({ cart }) => cart.cartDelivery[cartId]);
  if (!chosen?.selectedTime) return null;
  return (
    <>
      <SectionHeader title={strings(title)} iconSvgName={iconSvgName} onEdite={onEdite} />
      <ChosenDelivery chosen={chosen} />
    </>
  );
}
