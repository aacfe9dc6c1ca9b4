import { SuccessModal } from '../components/modals/SuccessModal';
import { AppConstants } from '../core/AppConstants';
import { strings } from '../core/localisation/Localization';
import { deviceBrand } from '../platform/device';
import { openLink } from '../platform/openLink';
import { updateDemanded } from './startUp';

/** Stands in front of whatever is open, and can't be closed, while the server demands an update. */
export function UpdatePrompt() {
  const rightAction = () =>
    openLink(deviceBrand === 'Apple' ? AppConstants.APP_STORE_LINK : AppConstants.GOOGLE_PLAY_LINK);

  return (
    <SuccessModal
      isVisible={updateDemanded.useValue()}
      title={strings('NewVersionMsg')}
      rightTitle={strings('Update')}
      rightAction={rightAction}
    />
  );
}
