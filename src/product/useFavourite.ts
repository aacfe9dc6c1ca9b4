import { useState } from 'react';

import { useBusy } from '../core/useBusy';
import { addToFavourites, deleteFromFavourites } from './favouriteRequests';
import type { Product } from './records';

/** The heart of a product. It turns at once, and back again when the server refuses. */
export function useFavourite(product: Product) {
  /** Counts for this record only: a new answer of the server has the last word. */
  const [turned, setTurned] = useState<{ product: Product; liked: boolean }>();
  const liked = turned?.product === product ? turned.liked : !!Number(product.in_favourite);

  const [turn] = useBusy(() => {
    setTurned({ product, liked: !liked });
    const change = liked ? deleteFromFavourites : addToFavourites;
    return change(product.id, undefined, () => setTurned({ product, liked }));
  });
  return [liked, turn] as const;
}
