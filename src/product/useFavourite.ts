import { heldValue } from '../core/heldValue';
import { useOriginKey } from '../core/server';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { useBusy } from '../core/useBusy';
import { addToFavourites, deleteFromFavourites } from './favouriteRequests';
import type { Product } from './records';

/** The hearts that were turned in this run. They count wherever a card of the product stands. */
const turned = heldValue<Readonly<Record<string, boolean>>>({});

/** Counts the changes that the server has taken over, for lists of what customers like. */
export const storedHearts = heldValue(0);

/** The heart of a product. It turns at once, and back again when the server refuses. */
export function useFavourite({ id, in_favourite = false }: Pick<Product, 'id' | 'in_favourite'>) {
  const key = [useOriginKey(), id].join();
  const liked = turned.usePart((hearts) => hearts[key]) ?? in_favourite;

  const show = (status: boolean) => {
    turned.set({ ...turned.get(), [key]: status });
    dispatch({ type: SessionActionTypes.PRODUCT_FAVORITE, id, status });
  };
  const [turn] = useBusy(() => {
    show(!liked);
    const change = liked ? deleteFromFavourites : addToFavourites;
    return change(
      id,
      () => storedHearts.set(storedHearts.get() + 1),
      () => show(liked),
    );
  });
  return [liked, turn] as const;
}
