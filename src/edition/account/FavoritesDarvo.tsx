import { FavouriteProducts } from '../../account/FavouriteProducts';
import { ListingProductCard } from '../catalogue/ListingProductCard';

/** What the customer likes in the market. */
export const FavoritesDarvo = () => <FavouriteProducts card={ListingProductCard} />;
