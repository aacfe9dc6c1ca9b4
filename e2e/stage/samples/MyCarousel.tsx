/*
 * Shows banners in a looping carousel with parallax, a little narrower than the screen, and uses
 * three sample banners when it gets none.
 */
import { useState } from 'react';

import { LoopingCarousel } from '../../../src/components/lists/LoopingCarousel';
import { Picture } from '../../../src/components/Picture';
import { screenWidth } from '../../../src/core/theme/sizing';
import type { SliderBanner } from '../../../src/home/records';

const HEIGHT = 222;

/** Promotional pictures that lie partly behind the one in front. Later changes of `data` don't show. */
export function MyCarousel({ data = banners }: { data?: SliderBanner[] }) {
  // The state keeps the array of the first render, so a parent that passes a new array each time
  // doesn't change the carousel's data.
  const [items] = useState(data);
  return (
    <LoopingCarousel
      parallax
      data={items}
      width={screenWidth - 60}
      height={HEIGHT}
      renderItem={({ image }) => (
        <Picture uri={image} contentFit="cover" style={{ height: HEIGHT, borderRadius: 8 }} />
      )}
    />
  );
}

/**
 * Declared below its use, which works because the default is only read when the component renders.
 * The first and last share a picture, so `image` can't serve as a key.
 */
const banners = ['ADImage', 'sheep', 'ADImage'].map((name) => ({ image: `/pictures/${name}.png` }));
