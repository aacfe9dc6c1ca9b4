/*
 * Wraps four pages in the same way, each as the only screen of a stack with a plain header and an
 * empty title. The pages get no route parameters.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { DiscountCopon } from '../../../src/account/DiscountCopon';
import { About as AboutPage } from '../../../src/account/support/About';
import { SubscribePackage as PackagePage } from '../../../src/account/vip/SubscribePackage';
import { StackHeader } from '../../../src/navigation/StackHeader';
import { FollowOrder as OrderPage } from '../../../src/orders/FollowOrder';

/**
 * Shared by the four wrappers, of which each renders its own navigator.
 */
const Stack = createNativeStackNavigator();

/** A page to which nothing in the app leads, below its header. */
const opened = (page: ComponentType) => () => (
  <Stack.Navigator
    screenOptions={{ title: '', header: (header) => <StackHeader look="plain" {...header} /> }}
  >
    <Stack.Screen name="Page" component={page} />
  </Stack.Navigator>
);

/**
 * `opened` returns a new component at each call, so it is called once per page here at module
 * level. Calling it during a render would make React remount the page.
 */
export const About = opened(AboutPage);
export const FollowOrder = opened(OrderPage);
export const SampleCoupon = opened(DiscountCopon);
export const SubscribePackage = opened(PackagePage);
