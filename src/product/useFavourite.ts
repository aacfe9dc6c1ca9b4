import { heldValue } from '../core/heldValue';
import { useOriginKey } from '../core/requests/server';
import { useBusy } from '../core/requests/useBusy';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import {
  addToBookMark,
  addToFavourites,
  deleteFromBookMark,
  deleteFromFavourites,
  type LikedKind,
} from './favouriteRequests';

const changes = {
  product: [addToFavourites, deleteFromFavourites],
  ad: [addToBookMark, deleteFromBookMark],
} as const;

/** The hearts that were turned in this run. They count wherever a card of the same thing stands. */
const turned = heldValue<Readonly<Record<string, boolean>>>({});

/** Counts the changes that the server has taken over, for lists of what customers like. */
export const storedHearts = heldValue(0);

interface Liked {
  id: number;
  in_favourite?: boolean;
}

/** A heart turns at once, and back again when the server refuses. */
function useHeart(
  kind: LikedKind,
  { id, in_favourite = false }: Liked,
  onTurn?: (liked: boolean) => void,
) {
  const key = [useOriginKey(), kind, id].join();
  const liked = turned.usePart((hearts) => hearts[key]) ?? in_favourite;

  const show = (isLiked: boolean) => {
    turned.set({ ...turned.get(), [key]: isLiked });
    onTurn?.(isLiked);
  };
  const [turn] = useBusy(() => {
    show(!liked);
    const [add, remove] = changes[kind];
    return (liked ? remove : add)(
      id,
      () => storedHearts.set(storedHearts.get() + 1),
      () => show(liked),
    );
  });
  return [liked, turn] as const;
}

export const useFavourite = (product: Liked) =>
  useHeart('product', product, (status) =>
    dispatch({ type: SessionActionTypes.PRODUCT_FAVORITE, id: product.id, status }),
  );

/** Ads and products have the same ids. */
export const useBookmark = (ad: Liked) => useHeart('ad', ad);
