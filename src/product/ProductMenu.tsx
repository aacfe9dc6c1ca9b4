/*
 * Joins the header buttons of a product page to navigation, the favourite state and sharing. The
 * link to share is built when the button is tapped, not while rendering.
 */
import { useNavigation } from '@react-navigation/native';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { ProductButtons } from '../components/headers/ProductButtons';
import { pages } from '../core/routing/pages';
import { sharePage } from '../core/sharePage';
import type { Product } from './records';
import { useFavourite } from './useFavourite';

/** What can be done with a product in the header of its page. */
export function ProductMenu({ product }: { product: Product }) {
  const navigation = useNavigation();
  // The two belong together: `whenSignedIn` wraps the heart's action, and `loginPrompt` must stay
  // in the rendered tree beside the buttons for the prompt to appear.
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  const [liked, turnHeart] = useFavourite(product);

  return (
    <>
      <ProductButtons
        navigation={navigation}
        like={liked}
        addOrDeleteProductToFav={whenSignedIn(turnHeart)}
        onShareProduct={() => sharePage(pages().productLink(product.id))}
      />
      {loginPrompt}
    </>
  );
}
