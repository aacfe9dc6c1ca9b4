import { useIsMarket } from '../../core/AppType';
import { CustomButtonDarvo } from './CustomButtonDarvo';
import { PrimaryButton, type PrimaryButtonProps } from './PrimaryButton';

/** A button as wide as the room it stands in, for what both sections show. */
export const MainButton = (button: PrimaryButtonProps) =>
  useIsMarket() ? (
    <CustomButtonDarvo {...button} style={{ width: '100%' }} />
  ) : (
    <PrimaryButton {...button} />
  );
