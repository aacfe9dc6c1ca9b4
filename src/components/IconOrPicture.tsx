import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';

import { SVG } from './icons/SVG';
import { Picture } from './Picture';

interface IconOrPictureProps {
  iconSvgName?: string;
  /** The address of a picture, for want of an icon. */
  imageUri?: string;
  color?: string;
  /** Of the picture; an icon has its own size. */
  size: number;
  style?: StyleProp<ViewStyle>;
  pictureStyle?: StyleProp<ImageStyle>;
}

/** The small mark beside a text, where there is any. */
export function IconOrPicture({
  iconSvgName,
  imageUri,
  color,
  size,
  style,
  pictureStyle,
}: IconOrPictureProps) {
  if (iconSvgName) return <SVG source={iconSvgName} color={color} style={style} />;
  if (!imageUri) return null;
  return (
    <Picture
      uri={imageUri}
      contentFit="contain"
      style={[{ width: size, height: size }, style as StyleProp<ImageStyle>, pictureStyle]}
    />
  );
}
