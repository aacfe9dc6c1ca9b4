import { ShopProductCard } from '../product/ProductCards';
import { FavouriteProducts } from './FavouriteProducts';

/** What the customer likes in the meat section. */
export const Favorites = () => <FavouriteProducts card={ShopProductCard} />;
