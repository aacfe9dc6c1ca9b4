import type { ProductListParams } from '../../catalogue/productListBody';
import type { Department, Shop } from '../../catalogue/records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ProductDetailsDarvo: {
        /** A link brings it as text. */
        productId?: number | string;
        /** It is bought from this shop. */
        shop?: Shop;
      };
      AnimalNeeds: { department: Department };
      VeterinaryClinic: { department: Department };
      GeneralShops: { shops: Shop[] };
      ProductListDarvo: ProductListParams & {
        /** What it lists, if that has a name. */
        title?: string;
        search?: string;
      };
      ShopDetailsDarvo: { shop: Pick<Shop, 'id'> };
      RatesDarvo: { shopId: number; shop?: Shop; rating?: number };
    }
  }
}
