import { GiftCardEditor } from '../../checkout/gift/GiftCardEditor';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import type { VariantButtonProps } from '../../components/buttons/VariantButton';
import type { ScreenProps } from '../../core/routes';
import { InputFieldDarvo } from '../account/InputFieldDarvo';

/** The card that goes with the gifts of the market. */
export const GiftCardDarvo = ({ route }: ScreenProps<'GiftCardDarvo'>) => (
  <GiftCardEditor {...route.params} field={InputFieldDarvo} button={WideButton} />
);

const WideButton = (button: VariantButtonProps) => (
  <CustomButtonDarvo {...button} style={{ alignSelf: 'stretch', width: 'auto' }} />
);
