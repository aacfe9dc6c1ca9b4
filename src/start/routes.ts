/**
 * Adds the start routes to React Navigation's global parameter list.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Splash: undefined;
      AppIntro: undefined;
      OnBoard: undefined;
      PushNotifactionWebView: { link: string };
    }
  }
}

/**
 * Global augmentation is allowed only in a module.
 */
export {};
