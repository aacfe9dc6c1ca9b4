import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';

import { AdBanner, type AdBannerProps } from './AdBanner';

/** A banner as wide as the window, whose height follows its picture. */
export function AdBannerDarvo({ imageUri, style, ...banner }: AdBannerProps) {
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
    <AdBanner
      {...banner}
      imageUri={imageUri}
      style={[{ width, height: width * proportion, borderRadius: 0 }, style]}
    />
  );
}
