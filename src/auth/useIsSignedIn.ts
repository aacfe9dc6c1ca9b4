/*
 * Tells whether the customer in the store has an id.
 */
import { useAppSelector } from '../core/store/appStore';

export const useIsSignedIn = () => useAppSelector(({ session }) => !!session.user.user?.id);
