/*
 * Opens three modals from three buttons, with one state that says which is open, and shows the
 * picture that the picker returns. Each modal compares that state with its own word, so two can't
 * be visible together.
 */
import { useState } from 'react';

import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { DeleteCartItem } from '../../../src/components/modals/DeleteCartItem';
import { ImagePickerModal } from '../../../src/components/modals/ImagePickerModal';
import { SuccessModal } from '../../../src/components/modals/SuccessModal';
import { Picture } from '../../../src/components/Picture';
import { strings } from '../../../src/core/localisation/Localization';
import type { PickedPicture } from '../../../src/platform/pictures';
import { Page } from './Page';

/**
 * Undefined stands for no open modal, which is also the state at the start.
 */
type Open = 'notice' | 'question' | 'pictures' | undefined;

export function Modals() {
  const [open, setOpen] = useState<Open>();
  // Kept apart from `open`, so the picture stays on the page after the picker has closed. Before
  // the first pick, `Picture` gets an undefined uri.
  const [picked, setPicked] = useState<PickedPicture>();
  // Serves the three modals alike, since clearing the one state hides whichever is open.
  const close = () => setOpen(undefined);

  return (
    <Page>
      <CustomButton title="Notice" onPress={() => setOpen('notice')} />
      <CustomButton title="Question" onPress={() => setOpen('question')} />
      <CustomButton title="Pictures" onPress={() => setOpen('pictures')} />
      <Picture uri={picked?.path} label="Picked" style={{ width: 200, height: 200 }} />
      <SuccessModal
        isVisible={open === 'notice'}
        title={strings('Please login first')}
        leftTitle={strings('Cancel')}
        leftAction={close}
        rightTitle={strings('Login')}
        renderBtn="List"
        onClose={close}
      />
      <DeleteCartItem isVisible={open === 'question'} onPressYes={close} onPressClose={close} />
      <ImagePickerModal
        isVisible={open === 'pictures'}
        cropping
        imageWidth={200}
        imageHeight={200}
        onSuccess={setPicked}
        onClose={close}
      />
    </Page>
  );
}
