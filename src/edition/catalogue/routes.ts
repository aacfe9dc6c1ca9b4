import type { Shop } from '../../catalogue/records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ProductDetailsDarvo: {
        /** A link brings it as text. */
        productId?: number | string;
        /** It is bought from this shop. */
        shop?: Shop;
      };
    }
  }
}
