import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { strings } from '../../core/localisation/Localization';
import { ModalWindow } from '../../platform/ModalWindow';
import { CloseButton } from '../buttons/CloseButton';
import { ImageZoom } from '../cards/ImageZoom';

interface PictureViewerProps {
  /** The address of the picture that shows; without one the viewer is closed. */
  image?: string;
  onClose: () => void;
}

/** A picture over the whole screen, which two fingers enlarge. */
export function PictureViewer({ image, onClose }: PictureViewerProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalWindow isVisible={!!image} label={strings('Picture')} onClose={onClose}>
      <View style={styles.backdrop}>
        <ImageZoom image={image} />
        <View style={[styles.close, { top: top + 10 }]}>
          <CloseButton onPress={onClose} />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: '#000000' },
  close: { position: 'absolute', start: 16 },
});
