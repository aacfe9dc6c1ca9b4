import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** The parameters of every route. */
export type Routes = {
  Splash: undefined;
  AppIntro: undefined;
  OnBoard: undefined;
  Login: undefined;
  /** The check of the delivery address, on the way from sign-in to the home. */
  DrawerNavigation: undefined;
  PushNotifactionWebView: { link: string };
};

export type ScreenProps<Name extends keyof Routes> = NativeStackScreenProps<Routes, Name>;
