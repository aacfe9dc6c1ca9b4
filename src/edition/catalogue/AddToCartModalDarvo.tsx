import { AddToCartModal, type AddToCartModalProps } from '../../product/AddToCartModal';
import { ProductRowCard } from './ProductRowCard';

/** The confirmation of the shop edition. Its suggestions can go right into the cart. */
export const AddToCartModalDarvo = (modal: Omit<AddToCartModalProps, 'card' | 'backdrop'>) => (
  <AddToCartModal {...modal} card={ProductRowCard} backdrop="rgba(0, 0, 0, 0.5)" />
);
