/*
 * Shows the package page by itself in a one-screen native stack, which gives it the plain header
 * that it would have inside the app.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { SubscribePackage as Page } from '../../../src/account/vip/SubscribePackage';
import { StackHeader } from '../../../src/navigation/StackHeader';

/**
 * Created outside the component, so that a new render keeps the navigator and its state.
 */
const Stack = createNativeStackNavigator();

/** Nothing in the app leads to this page. */
export const SubscribePackage = () => (
  <Stack.Navigator screenOptions={{ header: (header) => <StackHeader look="plain" {...header} /> }}>
    <Stack.Screen name="SubscribePackage" component={Page} />
  </Stack.Navigator>
);
