import { store, useAppSelector } from '../core/store/appStore';
import type { AppState } from '../core/store/createAppStore';

const customerOf = ({ session }: AppState) => session.user.user;

/** Who is signed in; nobody for guests. */
export const useCustomer = () => useAppSelector(customerOf);

/** The same outside of components, at this moment. */
export const currentCustomer = () => customerOf(store.getState());
