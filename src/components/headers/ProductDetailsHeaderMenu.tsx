import type { BackNavigation } from '../buttons/backBox';
import { CommonHeader } from './CommonHeader';
import { ProductButtons, type ProductButtonsProps } from './ProductButtons';

interface ProductDetailsHeaderMenuProps extends Omit<ProductButtonsProps, 'navigation'> {
  label?: string;
  navigation: BackNavigation & ProductButtonsProps['navigation'];
}

/** The header of a product or an ad: the way back, its name and what can be done with it. */
export const ProductDetailsHeaderMenu = ({
  label,
  navigation,
  ...buttons
}: ProductDetailsHeaderMenuProps) => (
  <CommonHeader label={label} navigation={navigation}>
    <ProductButtons navigation={navigation} {...buttons} />
  </CommonHeader>
);
