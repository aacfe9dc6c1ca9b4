import { StyleSheet, View } from 'react-native';

import type { CartItem } from '../../cart/records';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routes';
import { useTitle } from '../../core/useTitle';
import { useFavourite } from '../../product/useFavourite';
import { OrderPlace } from './OrderPlace';
import { ProductOrderCard } from './ProductOrderCard';
import { ReviewPage } from '../../checkout/perCart/ReviewPage';
import { ScheduledDelivery } from '../../checkout/perCart/ScheduledDelivery';
import { SectionHeader } from '../../checkout/SectionHeader';

/** What is ordered in the market, where and when it comes, how it is paid, and the order itself. */
export function ReviewAndPayDarvo({
  navigation,
  route: { params },
}: ScreenProps<'ReviewAndPayDarvo'>) {
  useTitle(strings('Review and pay'));
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);

  return (
    <ReviewPage
      hasTip
      carts={carts}
      department={params.department}
      notesTitle={strings('Have feedback?')}
      changeDelivery={navigation.goBack}
    >
      <SectionHeader title={strings('Request review')} />
      {carts.map(({ id, details }) => (
        <View key={id} style={styles.cart}>
          {details.map((line) => (
            <Line key={line.id} line={line} />
          ))}
          <ScheduledDelivery cartId={id} onEdite={navigation.goBack} />
        </View>
      ))}
      <OrderPlace onEdite={navigation.goBack} />
    </ReviewPage>
  );
}

function Line({ line: { product, shop = product.shop, quantity } }: { line: CartItem }) {
  const [liked, like] = useFavourite(product);
  return (
    <ProductOrderCard
      productName={product.name}
      companyName={shop?.name || strings('from kalvora')}
      productSize={product.sub_product?.name}
      imageUri={product.image}
      price={product.price}
      count={quantity}
      liked={liked}
      onLike={like}
    />
  );
}

const styles = StyleSheet.create({ cart: { gap: 12 } });
