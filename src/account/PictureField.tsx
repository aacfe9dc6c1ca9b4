/*
 * Lets a form take one picture. The form owns the picture and gets each new one through onChoose;
 * only whether the picker is open is kept here. The empty field and the chosen picture open the
 * same picker.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChooseLocation } from '../components/buttons/ChooseLocation';
import { ImagePickerModal } from '../components/modals/ImagePickerModal';
import { Picture } from '../components/Picture';
import { Touchable } from '../components/Touchable';
import type { PickedPicture } from '../platform/pictures';

interface PictureFieldProps {
  title: string;
  picture?: PickedPicture;
  onChoose: (picture: PickedPicture) => void;
}

/** Adds a picture to a form; a tap on the picture replaces it. */
export function PictureField({ title, picture, onChoose }: PictureFieldProps) {
  // Goes back to false only through the picker's onClose. Choosing passes the picture on and does
  // not close the picker from here.
  const [isPicking, setIsPicking] = useState(false);
  const open = () => setIsPicking(true);

  return (
    <View>
      {picture ? (
        <Touchable label={title} onPress={open}>
          <Picture uri={picture.path} contentFit="cover" style={styles.picture} />
        </Touchable>
      ) : (
        <ChooseLocation title={title} iconSvgName="Plus" onPress={open} />
      )}
      <ImagePickerModal
        isVisible={isPicking}
        title={title}
        onSuccess={onChoose}
        onClose={() => setIsPicking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 200, borderRadius: 8 },
});
