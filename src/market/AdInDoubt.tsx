/*
 * Asks customers what to do when it is unclear whether their ad was received. Both choices end in
 * onClose, and the second one then goes on to the list of their ads.
 */
import { useNavigation } from '@react-navigation/native';

import { ChoiceDialog } from '../components/modals/ChoiceDialog';
import { Question } from '../components/modals/Question';
import { PngImages } from '../components/PngImages';
import { strings } from '../core/localisation/Localization';
import type { Navigation } from '../core/routing/routes';

interface AdInDoubtProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Leads from the form of an ad that may have arrived to where it would be. The form stays open. */
export function AdInDoubt({ isVisible, onClose }: AdInDoubtProps) {
  const { navigate } = useNavigation<Navigation>();
  const goToMyAds = () => {
    onClose();
    // Closing comes first, so that the dialog is not left up over the form when customers return
    // to it. With initial false, the first screen of the profile stays below MyAds, and going back
    // from there leads to it.
    navigate('profile', { screen: 'MyAds', initial: false });
  };

  return (
    <ChoiceDialog
      isVisible={isVisible}
      label={strings('Your ad may have arrived')}
      picture={PngImages.LogoNew}
      choices={[
        { title: strings('Back to the ad'), onPress: onClose },
        { title: strings('my ads'), onPress: goToMyAds },
      ]}
    >
      <Question>{strings('Your ad may have arrived')}</Question>
    </ChoiceDialog>
  );
}
