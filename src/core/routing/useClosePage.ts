import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Closes the page that has done its work, also when the customer is in another tab by now. One that
 * they have left stays closed, and takes no other page with it.
 */
export function useClosePage() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (stack?.routes.some((route) => route.key === key)) {
      navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
    }
  };
}
