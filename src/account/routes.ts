/*
 * Declares which parameters each account route takes, as types only, with nothing left at run
 * time. The entries merge into the global `RootParamList` of React Navigation, against which calls
 * of `navigate` are checked. `undefined` marks a route without parameters.
 */
import type { TransferRecipient } from './records';

/**
 * TypeScript allows this block only inside a module, and the type import above is what makes the
 * file one.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Account: undefined;
      AccountDarvo: undefined;
      EditeProfile: undefined;
      EditeProfileDarvo: undefined;
      ChangePassword: undefined;
      Military: undefined;
      Favorites: undefined;
      FavoritesDarvo: undefined;
      Notifactions: undefined;
      ShareAppScreen: undefined;
      ShareAppScreenDarvo: undefined;
      /** Nothing leads to it yet. */
      DiscountCopon: undefined;
      MyPoints: undefined;
      MyPointsDarvo: undefined;

      // The wallet, and money for others and from the bank
      Wallet: undefined;
      ChargeFromWallet: undefined;
      ChargeFromWalletStep2: { user: TransferRecipient };
      ChargeComplete: undefined;
      TransationScreen: undefined;
      /** The amount as it was typed. */
      ChargeBalance: { amount: string };
      WalletDarvo: undefined;
      ChargeFromWalletDarvo: undefined;
      /**
       * Points to the other entry instead of repeating it, so both routes keep taking the same
       * recipient.
       */
      ChargeFromWalletStep2Darvo: RootParamList['ChargeFromWalletStep2'];
      ChargeCompleteDarvo: undefined;
      TransationScreenDarvo: undefined;

      // Membership
      BeVIP: undefined;
      VIPPaymentWebView: { packageId: number };
      Gifts: undefined;
      ChatWebView: undefined;

      // For guests too
      Support: undefined;
      TermsAndConditions: undefined;
      StoreRegister: undefined;
      ShopEmirates: undefined;
    }
  }
}
