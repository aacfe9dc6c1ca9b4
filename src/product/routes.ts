import type { Shop } from '../catalogue/records';
import type { Navigation } from '../core/routing/routes';
import type { Product } from './records';

interface AddedToCart {
  name?: string;
  price?: number | string;
  suggestedProducts?: undefined;
}

interface AddedWithSuggestions extends Omit<AddedToCart, 'suggestedProducts'> {
  suggestedProducts: Product[];
  /** The opener's, in which a suggested product opens. */
  navigation: Navigation;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ProductDetails: {
        /** A link brings it as text. */
        productId?: number | string;
        /** It is a gift for points. */
        isFromRedeemGifts?: boolean;
        /** It is bought from this shop. */
        shop?: Shop;
        is_thirty_min?: 0 | 1;
      };
    }
  }
}

declare module 'react-native-actions-sheet' {
  interface Sheets {
    /** Answers whether the customer goes to the cart (1), shops on (2) or has opened a suggestion (3). */
    'added-to-cart': {
      payload: AddedToCart | AddedWithSuggestions | undefined;
      returnValue: 1 | 2 | 3;
    };
  }
}
