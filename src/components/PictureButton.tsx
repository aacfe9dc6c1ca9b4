/*
 * Wraps a packaged image in a Touchable, which takes the press and the label, while the image
 * keeps its proportions inside the given style.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Touchable } from './Touchable';

interface PictureButtonProps {
  source: ImageSourcePropType;
  /**
   * The image has no label of its own, so this one has to name the button.
   */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  imageStyle: StyleProp<ImageStyle>;
}

/** A packaged picture that can be pressed. */
export const PictureButton = ({
  source,
  label,
  onPress,
  style,
  imageStyle,
}: PictureButtonProps) => (
  <Touchable small label={label} onPress={onPress} style={style}>
    <Image source={source} style={imageStyle} resizeMode="contain" />
  </Touchable>
);
