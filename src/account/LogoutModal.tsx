/*
 * Asks whether the customer really wants to log out. It keeps no state: visibility, progress and
 * both answers belong to the page that shows it.
 */
import { ChoiceDialog } from '../components/modals/ChoiceDialog';
import { ReallyWantTo } from '../components/modals/Question';
import { PngImages } from '../components/PngImages';
import { strings } from '../core/localisation/Localization';

interface LogoutModalProps {
  isVisible: boolean;
  /** The customer is being signed out. */
  loading: boolean;
  onPressYes: () => void;
  onPressClose: () => void;
}

/**
 * During loading No is disabled, so the question cannot be taken back with it once signing out has
 * begun.
 */
export const LogoutModal = ({ isVisible, loading, onPressYes, onPressClose }: LogoutModalProps) => (
  <ChoiceDialog
    isVisible={isVisible}
    label={strings('Logout')}
    picture={PngImages.LogoNew}
    pictureSize={64}
    choices={[
      { title: strings('No'), onPress: onPressClose, disabled: loading },
      { title: strings('Yes'), onPress: onPressYes, loading },
    ]}
  >
    <ReallyWantTo action={strings('Logout')} />
  </ChoiceDialog>
);
