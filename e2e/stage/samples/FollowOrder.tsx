/*
 * Makes one page the only screen of a stack, which draws the plain StackHeader above it. The
 * import is renamed because the wrapper takes its name.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { StackHeader } from '../../../src/navigation/StackHeader';
import { FollowOrder as Page } from '../../../src/orders/FollowOrder';

const Stack = createNativeStackNavigator();

/** Nothing in the app leads to this page. */
export const FollowOrder = () => (
  <Stack.Navigator screenOptions={{ header: (header) => <StackHeader look="plain" {...header} /> }}>
    <Stack.Screen name="FollowOrder" component={Page} />
  </Stack.Navigator>
);
