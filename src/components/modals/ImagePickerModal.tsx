/*
 * Shows the gallery and camera tiles in a dialog, turns the props into picking options and runs
 * the picker that was tapped. Either picker goes through `pick`, which gives the result to
 * `onSuccess` before it calls `onClose`. The caller owns `isVisible`, so the dialog goes away only
 * when the caller answers `onClose`.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { alertError } from '../../core/messages';
import { screenWidth } from '../../core/theme/sizing';
import { useMyColors } from '../../core/theme/Theme';
import {
  askForCamera,
  choosePicture,
  choosePictures,
  isCancelled,
  takePicture,
  type PickedPicture,
} from '../../platform/pictures';
import { Dialog } from './Dialog';
import { GalleryOrCamera } from './GalleryOrCamera';
import { ModalTitle } from './ModalTitle';

/** Several pictures come from the gallery only, and then always in a list. */
type Reports =
  | { multi: true; onSuccess?: (picked: PickedPicture | PickedPicture[]) => void }
  | { multi?: false; onSuccess?: (picked: PickedPicture) => void };

type ImagePickerModalProps = Reports & {
  isVisible?: boolean;
  title?: string;
  cropping?: boolean;
  imageWidth?: number;
  imageHeight?: number;
  /** Pictures keep their size. */
  noSpecificSize?: boolean;
  /** Called by the customer's leaving and after every choice. */
  onClose?: () => void;
};

/** Takes a picture with the camera or chooses some from the gallery. */
export function ImagePickerModal({
  isVisible,
  title = strings('Select'),
  cropping = false,
  imageWidth: width = 1024,
  imageHeight: height = 1024,
  noSpecificSize = false,
  onClose,
  ...choice
}: ImagePickerModalProps) {
  const { backdropColor = 'rgba(0,0,0,0.5)' } = useMyColors();
  // The two defaults work separately: `imageWidth` 600 alone gives 600 by 1024. With
  // `noSpecificSize` both numbers are ignored.
  const options = { cropping, size: noSpecificSize ? undefined : { width, height } };

  // Asks as soon as the dialog opens, before a tile is tapped. The answer isn't kept; `openCamera`
  // asks again and goes by that one.
  useEffect(() => {
    if (isVisible) askForCamera();
  }, [isVisible]);

  const pick = async <Picked,>(picking: Promise<Picked>, onSuccess?: (picked: Picked) => void) => {
    try {
      onSuccess?.(await picking);
      onClose?.();
    } catch (error) {
      // The modal stays, for another choice.
      if (!isCancelled(error)) alertError(strings('This picture can’t be used'));
    }
  };
  // `choice` stays one object because the check of `choice.multi` also narrows the type of
  // `choice.onSuccess`.
  const openGallery = () =>
    choice.multi
      ? pick(choosePictures(options), choice.onSuccess)
      : pick(choosePicture(options), choice.onSuccess);
  const openCamera = async () => {
    // Without permission nothing opens and the dialog stays. The camera gives a single picture
    // even with `multi`, so a handler there has to take both forms.
    if (await askForCamera()) await pick(takePicture(options), choice.onSuccess);
  };

  return (
    <Dialog
      isVisible={isVisible}
      label={title}
      onClose={onClose}
      backdrop={backdropColor}
      style={styles.panel}
    >
      <ModalTitle title={title} onPress={onClose} />
      <GalleryOrCamera onGallery={openGallery} onCamera={openCamera} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: screenWidth - 32,
    paddingBottom: 16,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
});
