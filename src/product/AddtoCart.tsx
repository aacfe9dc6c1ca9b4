/*
 * Shows a dialog with the added product and two ways on, back to shopping or to the cart. Both
 * choices go through one helper, so each moves first and then has the caller hide the dialog.
 */
import { ChoiceDialog } from '../components/modals/ChoiceDialog';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { useTotalPrice } from '../core/usePrice';
import { AddedLine } from './AddedLine';

interface AddtoCartProps {
  /** Whether the dialog shows. */
  showCountryList: boolean;
  name?: string;
  /**
   * The amount before `useTotalPrice` has worked on it. If undefined, that step is skipped and the
   * line shows the name alone.
   */
  price?: number;
  moveToHomeScreen: () => void;
  moveToCartScreen: () => void;
  /** Called after either; the caller hides the dialog. */
  onPressClose: () => void;
}

/** Confirms on the page of a product that it went into the cart. */
export function AddtoCart({
  showCountryList,
  name,
  price,
  moveToHomeScreen,
  moveToCartScreen,
  onPressClose,
}: AddtoCartProps) {
  const totalPrice = useTotalPrice();
  // Returns a handler instead of moving at once, since it is called while drawing. If `move`
  // throws, `onPressClose` isn't reached and the dialog stays.
  const leaveFor = (move: () => void) => () => {
    move();
    onPressClose();
  };

  return (
    <ChoiceDialog
      isVisible={showCountryList}
      label={strings('added_to_cart')}
      picture={PngImages.LogoNew}
      pictureSize={44}
      choices={[
        { title: strings('Continue Shopping'), onPress: leaveFor(moveToHomeScreen) },
        { title: strings('go to cart'), onPress: leaveFor(moveToCartScreen) },
      ]}
    >
      <Text role="heading" style={textStyles.remark}>
        {strings('added_to_cart')}
      </Text>
      <AddedLine name={name} price={price && totalPrice(price)} />
    </ChoiceDialog>
  );
}
