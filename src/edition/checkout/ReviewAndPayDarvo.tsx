import { StyleSheet, View } from 'react-native';

import type { CartItem } from '../../cart/records';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routes';
import { useAppSelector } from '../../core/store/appStore';
import { useTitle } from '../../core/useTitle';
import type { Address } from '../../location/records';
import { useFavourite } from '../../product/useFavourite';
import { AddressLocationCard } from '../account/AddressLocationCard';
import { ProductOrderCard } from './ProductOrderCard';
import { ReviewPage } from './ReviewPage';
import { ScheduledDelivery } from './ScheduledDelivery';
import { SectionHeaderMarketCheckout } from './SectionHeaderMarketCheckout';

/** What is ordered in the market, where and when it comes, how it is paid, and the order itself. */
export function ReviewAndPayDarvo({
  navigation,
  route: { params },
}: ScreenProps<'ReviewAndPayDarvo'>) {
  useTitle(strings('Review and pay'));
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);
  const address = useAppSelector(({ cart }) => cart.selectedAddress) as Address | undefined;

  return (
    <ReviewPage
      hasTip
      carts={carts}
      department={params.department}
      notesTitle={strings('Have feedback?')}
      changeDelivery={navigation.goBack}
    >
      <SectionHeaderMarketCheckout title={strings('Request review')} />
      {carts.map(({ id, details }) => (
        <View key={id} style={styles.cart}>
          {details.map((line) => (
            <Line key={line.id} line={line} />
          ))}
          <ScheduledDelivery cartId={id} onEdite={navigation.goBack} />
        </View>
      ))}
      {address && (
        <>
          <SectionHeaderMarketCheckout title={strings('Delivery')} onEdite={navigation.goBack} />
          <AddressLocationCard checked noDelete data={address} onEdite={navigation.goBack} />
        </>
      )}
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
