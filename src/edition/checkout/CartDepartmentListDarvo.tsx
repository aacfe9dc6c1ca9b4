import { CartDepartmentList, type CartDepartmentListProps } from '../../cart/CartDepartmentList';

/** The tabs of the market's cart. */
export const CartDepartmentListDarvo = (tabs: Omit<CartDepartmentListProps, 'look'>) => (
  <CartDepartmentList look="edged" {...tabs} />
);
