import type { Routes } from '../core/routing/routes';
import type { auctionHomeRoutes } from './routes/auction';
import type {
  addAdRoutes,
  marketAccountRoutes,
  marketCartRoutes,
  marketHomeRoutes,
  marketMenuTabRoutes,
} from './routes/market';
import type {
  accountRoutes,
  cartRoutes,
  homeRoutes,
  menuTabRoutes,
  notificationsRoutes,
} from './routes/meat';
import type { inAppSignInRoutes, signInRoutes } from './routes/signIn';

/**
 * A stack, or a tab with its stack, and the screen to open in it. In a new stack it stands alone, unless
 * it is not the initial one.
 */
type Stack<Name extends PropertyKey> =
  | undefined
  | {
      [Inner in Name & keyof Routes]: { screen: Inner; params?: Routes[Inner]; initial?: false };
    }[Name & keyof Routes];

/** An entry of the menu sheet. */
export interface MenuEntry {
  id: number;
  icon: string;
  title: string;
  isSelected?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // The tabs of the section, and what stands in them
      TabNavigation: undefined;
      HomeStack: Stack<
        keyof (typeof homeRoutes & typeof marketHomeRoutes & typeof auctionHomeRoutes)
      >;
      /** A tab of the meat section, a page of the market. */
      Notifications: Stack<keyof typeof notificationsRoutes>;
      MenuStack: Stack<keyof (typeof menuTabRoutes & typeof marketMenuTabRoutes)>;
      profile: Stack<keyof (typeof accountRoutes & typeof marketAccountRoutes)>;
      Cart: Stack<keyof typeof cartRoutes>;
      Menu: undefined;

      // Stacks inside stacks
      LoginStackNavigation: Stack<keyof typeof signInRoutes>;
      InAppLoginStack: Stack<keyof typeof inAppSignInRoutes>;
      AddAd: Stack<keyof typeof addAdRoutes>;
      CartDarvoStack: Stack<keyof typeof marketCartRoutes>;
      Profile: Stack<keyof typeof marketAccountRoutes>;
    }
  }
}

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'menu-sheet': { payload: undefined; returnValue: MenuEntry };
  }
}
