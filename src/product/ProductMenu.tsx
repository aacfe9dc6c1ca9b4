import { useNavigation } from '@react-navigation/native';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { ProductButtons } from '../components/headers/ProductButtons';
import { AppConstants } from '../core/AppConstants';
import { shareText } from '../platform/shareText';
import { showAlert } from '../platform/showAlert';
import type { Product } from './records';
import { useFavourite } from './useFavourite';

/** What can be done with a product in the header of its page. */
export function ProductMenu({ product }: { product: Product }) {
  const navigation = useNavigation();
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  const [liked, turnHeart] = useFavourite(product);

  const onShareProduct = async () => {
    try {
      await shareText(`${AppConstants.KALVORA_SHARE_URL}kalvora/${product.id}`);
    } catch (error) {
      showAlert((error as Error).message);
    }
  };

  return (
    <>
      <ProductButtons
        navigation={navigation}
        like={liked}
        addOrDeleteProductToFav={whenSignedIn(turnHeart)}
        onShareProduct={onShareProduct}
      />
      {loginPrompt}
    </>
  );
}
