/*
 * Offers two ways to a video, and both end in the same onPicked callback. The gallery calls it
 * here, while the camera page receives it as a route parameter and calls it later.
 */
import { useNavigation } from '@react-navigation/native';

import { BottomPanel } from '../components/modals/BottomPanel';
import { GalleryOrCamera } from '../components/modals/GalleryOrCamera';
import { strings } from '../core/localisation/Localization';
import { alertError } from '../core/messages';
import { isCancelled } from '../platform/pictures';
import type { DeviceFile } from '../platform/uploadFile';
import { chooseVideo } from '../platform/videos';

interface VideoPickerModalProps {
  isVisible: boolean;
  onPicked: (video: DeviceFile) => void;
  onClose: () => void;
}

/** Chooses a video from the gallery, or opens the page that records one. */
export function VideoPickerModal({ isVisible, onPicked, onClose }: VideoPickerModalProps) {
  const { navigate } = useNavigation();

  const openGallery = async () => {
    try {
      // The panel closes only once the video has been handed over, so a failure in either step
      // leaves it open.
      onPicked(await chooseVideo());
      onClose();
    } catch (error) {
      // The modal stays, for another choice.
      if (!isCancelled(error)) alertError(strings('This video can’t be used'));
    }
  };
  const openCamera = () => {
    // The panel is closed first, so that it does not stay open behind the camera page.
    onClose();
    navigate('RecordVideo', { onRecorded: onPicked });
  };

  return (
    <BottomPanel isVisible={isVisible} title={strings('Product video')} onClose={onClose}>
      <GalleryOrCamera onGallery={openGallery} onCamera={openCamera} />
    </BottomPanel>
  );
}
