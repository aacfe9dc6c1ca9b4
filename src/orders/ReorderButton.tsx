import { useNavigation } from '@react-navigation/native';
import { useState, type ComponentType } from 'react';

import { MainButton } from '../components/buttons/MainButton';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import { AddToCartModal, type AddToCartModalProps } from '../product/AddToCartModal';
import type { OrderLine } from './records';
import { useReorder } from './useReorder';

interface ReorderButtonProps {
  orderId: number;
  /** What it tells of one by one, once that is in the cart. */
  products?: OrderLine[];
  modal?: ComponentType<AddToCartModalProps>;
}

/** Stands on the card of an order that can be had again, and tells that it is in the cart. */
export function ReorderButton({
  orderId,
  products,
  modal: Modal = AddToCartModal,
}: ReorderButtonProps) {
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
      <MainButton
        title={strings('reorder')}
        iconSvgName="Reload"
        loading={reordering}
        onPress={reorder}
      />
      <Modal
        isVisible={isAdded}
        name={strings('reorderProducts')}
        productList={products}
        onGoToCart={openCart}
        onCountinueShoping={close}
        onClose={close}
      />
    </>
  );
}
