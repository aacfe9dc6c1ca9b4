import type { ComponentProps } from 'react';

import { DonateCard } from '../../components/cards/DonateCard';
import { strings } from '../../core/localisation/Localization';

/** A charity, in a card as wide as the page. */
export const DonateCard2 = (card: ComponentProps<typeof DonateCard>) => (
  <DonateCard {...card} buttonTitle={strings('donate now')} style={{ width: '100%' }} />
);
