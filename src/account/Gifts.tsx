/*
 * Loads the gifts and shows them in a product grid. A tap opens the product's details with a flag
 * that marks it as reached from the gifts.
 */
import { View } from 'react-native';

import { asList } from '../components/lists/asList';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { ProductGrid } from '../product/ProductGrid';
import { getGifts } from './accountRequests';

/** What members can choose from as gifts. */
export function Gifts({ navigation }: ScreenProps<'Gifts'>) {
  // The function is passed, not called: useAnswer supplies its callbacks. Being module-level, it
  // stays the same between renders.
  const gifts = useAnswer(getGifts);
  useTitle(strings('gifts'));

  return (
    <View style={defultStyles.containerNew}>
      <ProductGrid
        {...asList(gifts)}
        onPress={({ id }) =>
          navigation.navigate('ProductDetails', { productId: id, isFromRedeemGifts: true })
        }
      />
    </View>
  );
}
