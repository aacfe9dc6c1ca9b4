/*
 * Turns the portrait into a button that opens the image picker. The picked picture goes straight
 * to onChoose and is not kept here, so the portrait changes only when the parent passes a new uri.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { ImagePickerModal } from '../../components/modals/ImagePickerModal';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import type { PickedPicture } from '../../platform/pictures';
import { ProfilePicture } from './ProfilePicture';

/**
 * Takes these types from the modal itself, so they follow it when it changes; the values are
 * passed on untouched.
 */
interface ProfilePictureFieldProps extends Pick<
  ComponentProps<typeof ImagePickerModal>,
  'title' | 'cropping' | 'imageWidth' | 'imageHeight'
> {
  uri?: string;
  onChoose: (picture: PickedPicture) => void;
}

/** The customer's picture, which a tap replaces. */
export function ProfilePictureField({ uri, onChoose, ...picker }: ProfilePictureFieldProps) {
  // Only the modal's onClose sets this back to false; onSuccess does not.
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <Touchable
        label={strings('Select Image')}
        onPress={() => setIsChoosing(true)}
        style={styles.picture}
      >
        <ProfilePicture uri={uri} />
      </Touchable>
      <ImagePickerModal
        {...picker}
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onSuccess={onChoose}
      />
    </>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
