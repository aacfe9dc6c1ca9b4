import { GiftCardEditor } from '../../checkout/gift/GiftCardEditor';
import type { ScreenProps } from '../../core/routing/routes';
import { InputFieldDarvo } from '../account/InputFieldDarvo';

/** The card that goes with the gifts of the market. */
export const GiftCardDarvo = ({ route }: ScreenProps<'GiftCardDarvo'>) => (
  <GiftCardEditor {...route.params} field={InputFieldDarvo} />
);
