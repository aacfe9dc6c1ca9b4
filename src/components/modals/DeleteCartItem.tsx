import { strings } from '../../core/localisation/Localization';
import { PngImages } from '../PngImages';
import { ChoiceDialog } from './ChoiceDialog';
import { Question, ReallyWantTo } from './Question';

interface DeleteCartItemProps {
  isVisible?: boolean;
  /** The whole question; without it one is put together around `titleName`. */
  fulltitle?: string;
  /** The name of what is deleted. */
  titleName?: string;
  yestitle?: string;
  onPressYes?: () => void;
  /** Something else has to end first. */
  isWaiting?: boolean;
  notitle?: string;
  onPressClose?: () => void;
}

/** Asks before something is deleted. Only its two buttons answer. */
export const DeleteCartItem = ({
  isVisible,
  fulltitle,
  titleName = strings('Product'),
  yestitle = strings('Yes'),
  onPressYes,
  isWaiting,
  notitle = strings('No'),
  onPressClose,
}: DeleteCartItemProps) => (
  <ChoiceDialog
    isVisible={isVisible}
    label={fulltitle ?? `${strings('delete')} ${titleName}`}
    picture={PngImages.DeleteIcon}
    choices={[
      { title: notitle, onPress: onPressClose },
      { title: yestitle, onPress: onPressYes, loading: isWaiting },
    ]}
  >
    {fulltitle ? (
      <Question>{fulltitle}</Question>
    ) : (
      <ReallyWantTo action={strings('delete')} object={` ${strings('this')} ${titleName}`} />
    )}
  </ChoiceDialog>
);
