import { ShadowTextInput } from '../../components/fields/ShadowTextInput';
import type { ScreenProps } from '../../core/routing/routes';
import { GiftCardEditor } from './GiftCardEditor';

/** The card that goes with the gifts of the meat section. */
export const GiftCard = ({ route }: ScreenProps<'GiftCard'>) => (
  <GiftCardEditor {...route.params} field={ShadowTextInput} />
);
