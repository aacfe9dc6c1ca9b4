/*
 * Runs the wallet's transfer and recharge pages in a navigator of their own, starting from a home
 * page with two buttons. Below the buttons that page shows sample history, a wallet card and a
 * gift balance, which depend on no request made here. The session is restored on mount for the
 * pages that ask the server.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { GiftBalanceCard } from '../../../src/account/vip/GiftBalanceCard';
import { ChargeBalance } from '../../../src/account/wallet/ChargeBalance';
import { ChargeComplete } from '../../../src/account/wallet/ChargeComplete';
import { ChargeFromWallet } from '../../../src/account/wallet/ChargeFromWallet';
import { ChargeFromWalletStep2 } from '../../../src/account/wallet/ChargeFromWalletStep2';
import { TransationScreen } from '../../../src/account/wallet/TransationScreen';
import { WalletCard } from '../../../src/account/wallet/WalletCard';
import { WalletHistory } from '../../../src/account/wallet/WalletHistory';
import { restoreSession } from '../../../src/auth/session';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { AppSettings } from '../../../src/core/AppSettings';
import type { ScreenProps } from '../../../src/core/routing/routes';
import { loadLater } from '../../../src/navigation/later';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { Page } from './Page';

/**
 * The first table says which header a route has, the second which component it shows. Both have
 * the same six keys, so a new page needs an entry in each. `Home` can stand here before its
 * declaration because functions are hoisted.
 */
const Pages = stackNavigator(
  {
    Home: 'hidden',
    ChargeFromWallet: 'hidden',
    ChargeFromWalletStep2: 'hidden',
    ChargeComplete: 'hidden',
    TransationScreen: 'hidden',
    ChargeBalance: 'plain',
  },
  {
    screens: {
      Home,
      ChargeFromWallet,
      ChargeFromWalletStep2,
      ChargeComplete,
      TransationScreen,
      ChargeBalance,
    },
  },
);

/** The ways in and out of the wallet, to which nothing in the app leads. */
export function Wallet() {
  // The empty list of dependencies makes this run once, after the pages have rendered for the
  // first time.
  useEffect(() => {
    // It has the bar above the pages.
    loadLater();
    // The home page shows only fixed values, so it needs no session. The pages behind its buttons
    // open after this has been called.
    restoreSession();
    // Set by its code directly, not through `strings`, so it is the same in both languages.
    AppSettings.setCurrency('AED');
  }, []);
  return <Pages />;
}

/**
 * The three transactions vary what a row has to cope with: an amount as a number, one as a string
 * with three decimals, and a recharge that has no mobile number. The card's date has a time of
 * day, while the gift's expiry is a date alone.
 */
function Home({ navigation }: ScreenProps<'Home'>) {
  return (
    <Page>
      <CustomButton title="Transfer" onPress={() => navigation.navigate('ChargeFromWallet')} />
      <CustomButton title="Recharge" onPress={() => navigation.navigate('TransationScreen')} />
      <View style={{ paddingHorizontal: 16 }}>
        <WalletHistory
          transactions={[
            { operation: 'transfer_out', user_mobile: '501234567', amount: 20 },
            { operation: 'transfer_in', user_mobile: '507654321', amount: '7.250' },
            { operation: 'recharge', amount: 1250.5 },
          ]}
        />
        <WalletCard type="charge" typeDescribtion="Dated" date="2024-03-05T14:22:10" />
      </View>
      <GiftBalanceCard money={75} expireDate="2026-12-31" />
    </Page>
  );
}
