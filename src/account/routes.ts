import type { TransferRecipient } from './records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Account: undefined;
      EditeProfile: undefined;
      ChangePassword: undefined;
      Military: undefined;
      Favorites: undefined;
      Notifactions: undefined;
      ShareAppScreen: undefined;
      MyPoints: undefined;

      // The wallet, and money for others and from the bank
      Wallet: undefined;
      ChargeFromWallet: undefined;
      ChargeFromWalletStep2: { user: TransferRecipient };
      ChargeComplete: undefined;
      TransationScreen: undefined;
      /** The amount as it was typed. */
      ChargeBalance: { amount: string };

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
