import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import { AddToCartModal } from '../product/AddToCartModal';
import { useReorder } from './useReorder';

/** Stands on the card of an order that can be had again, and tells that it is in the cart. */
export function ReorderButton({ orderId }: { orderId: number }) {
  const { navigate } = useNavigation();
  const [isAdded, setIsAdded] = useState(false);
  const [reorder, reordering] = useReorder(orderId, () => setIsAdded(true));
  const close = () => setIsAdded(false);

  const openCart = () => {
    close();
    navigate(...pages().cart());
  };

  return (
    <>
      <PrimaryButton
        title={strings('reorder')}
        iconSvgName="Reload"
        loading={reordering}
        onPress={reorder}
      />
      <AddToCartModal
        isVisible={isAdded}
        name={strings('reorderProducts')}
        onGoToCart={openCart}
        onCountinueShoping={close}
        onClose={close}
      />
    </>
  );
}
