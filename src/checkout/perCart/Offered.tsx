import type { ReactNode } from 'react';

import type { CheckoutSettings } from '../../cart/records';
import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import type { Answer } from '../../core/requests/useAnswer';
import { textStyles } from '../../core/theme/textStyles';

interface OfferedProps {
  answer: Answer<CheckoutSettings[]>;
  children: ReactNode;
}

/** Shows the deliveries once it is known what there is to choose, for which an address has to be saved. */
export const Offered = ({ answer, children }: OfferedProps) => (
  <Loaded answer={answer}>
    {(settings) =>
      settings.length ? (
        children
      ) : (
        <Text style={textStyles.paragraph}>{strings('choose_address')}</Text>
      )
    }
  </Loaded>
);
