import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';

import { Picture } from '../Picture';
import { Touchable } from '../Touchable';
import { strings } from '../../core/localisation/Localization';
import type { AdBannerProps } from './AdBanner';

/** A banner as wide as the window, whose height follows its picture. */
export function AdBannerDarvo({
  imageUri,
  onPress,
  label = strings('Offers'),
  style,
}: AdBannerProps) {
  const { width } = useWindowDimensions();
  /** Height to width of the picture; it takes no room until that is known. */
  const [proportion, setProportion] = useState(0);

  useEffect(() => {
    if (!imageUri) return;
    Image.getSize(
      imageUri,
      (pixelsWide, pixelsHigh) => setProportion(pixelsHigh / pixelsWide || 0),
      (error) => console.warn('banner picture:', error),
    );
  }, [imageUri]);

  return (
    <Touchable label={label} onPress={onPress} style={style}>
      <Picture uri={imageUri} contentFit="cover" style={{ width, height: width * proportion }} />
    </Touchable>
  );
}
