import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';

import { AdBanner, type AdBannerProps } from './AdBanner';

/** A banner as wide as the window, whose height follows its picture. */
export function AdBannerDarvo({ imageUri, style, ...banner }: AdBannerProps) {
  const { width } = useWindowDimensions();
  /** Height to width of the picture. While it loads, it has the room that most banners take. */
  const [proportion, setProportion] = useState(imageUri ? 9 / 16 : 0);

  useEffect(() => {
    if (!imageUri) return;
    Image.getSize(
      imageUri,
      (pixelsWide, pixelsHigh) => setProportion(pixelsHigh / pixelsWide || 0),
      (error) => {
        console.warn('banner picture:', error);
        setProportion(0);
      },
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
