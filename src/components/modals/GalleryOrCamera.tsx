/*
 * Draws two tiles of equal width and passes a tap on to the callback of that tile. It asks for no
 * permission and opens no picker; `ImagePickerModal` does both in the handlers it hands over.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { PngImages } from '../PngImages';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface GalleryOrCameraProps {
  onGallery: () => void;
  onCamera: () => void;
}

/** Asks where a picture or a video comes from. */
export const GalleryOrCamera = ({ onGallery, onCamera }: GalleryOrCameraProps) => (
  <View style={styles.tiles}>
    <Tile title={strings('Gallery')} picture={PngImages.Gallery} onPress={onGallery} />
    <Tile title={strings('Camera')} picture={PngImages.cameraAd} onPress={onCamera} />
  </View>
);

interface TileProps {
  title: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

const Tile = ({ title, picture, onPress }: TileProps) => (
  <Touchable onPress={onPress} style={styles.tile}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <Text style={textStyles.text}>{title}</Text>
  </Touchable>
);

/**
 * `flex: 1` shares what padding and gap leave: in a panel 358 wide, 358 - 32 - 16 = 310, so each
 * tile gets 155.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 16, padding: 16 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: '#F5F5F5',
  },
  picture: { width: 56, height: 56 },
});
