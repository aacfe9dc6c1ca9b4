import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { Routes } from '../core/routes';
import { AppIntro } from '../start/AppIntro';
import { Splash } from '../start/Splash';
import { later } from './later';

const Stack = createNativeStackNavigator<Routes>();

const OnBoard = later('OnBoard');
const Login = later('Login');
const CheckAddress = later('CheckAddress');
const PushNotifactionWebView = later('PushNotifactionWebView');

export function MainStackNavigation() {
  return (
    <Stack.Navigator initialRouteName="Splash" screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Splash" component={Splash} />
      <Stack.Screen name="AppIntro" component={AppIntro} />
      <Stack.Screen name="OnBoard" component={OnBoard} />
      <Stack.Screen name="Login" component={Login} />
      <Stack.Screen name="DrawerNavigation" component={CheckAddress} />
      <Stack.Screen
        name="PushNotifactionWebView"
        component={PushNotifactionWebView}
        options={{ headerShown: true, title: '' }}
      />
    </Stack.Navigator>
  );
}
