/*
 * Shows the wallet of a signed-in customer, or the guest page to others. The signed-in part makes
 * two separate requests, one for the balance and one for the history, each with its own loading
 * wrapper, so neither has to wait for the other. Between them stand the buttons for recharging and
 * transferring, which are there whatever the state of the two answers.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { AccountPage } from '../../account/AccountPage';
import { PageHeading } from '../../account/PageHeading';
import { useCredit } from '../../account/useCredit';
import { useWalletHistory } from '../../account/wallet/useWalletHistory';
import { WalletHistory } from '../../account/wallet/WalletHistory';
import { useCustomer } from '../../auth/customer';
import { GuestPage } from '../../auth/GuestPage';
import { Button } from '../../components/buttons/Button';
import { SVG } from '../../components/icons/SVG';
import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { marketBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

/** The wallet in the market, with the ways in and out of it. */
export function WalletDarvo() {
  // Reduced to a yes or no, because nothing else about the customer is needed here.
  const isSignedIn = !!useCustomer();
  // Set before the choice below, so guests see the same title.
  useTitle(strings('Wallet'));
  return isSignedIn ? <Balance /> : <GuestPage />;
}

/**
 * Kept apart from the sign-in check so that its hooks, and with them the credit and history
 * requests, run only for a signed-in customer. Moving them up would run them for guests too.
 */
function Balance() {
  // Typed with the app's routes, so a misspelt page name in the buttons below fails to compile.
  const { navigate } = useNavigation<Navigation>();
  const balance = useCredit('balance');
  const history = useWalletHistory();
  const price = usePrice();

  // An empty history gives false from the render function, which React draws as nothing, so
  // neither the heading nor an empty box remains. The balance has no such test: an amount of 0 is
  // still formatted and shown.
  return (
    <AccountPage>
      <Loaded answer={balance}>
        {(amount) => (
          <View style={[marketBox, styles.balance]}>
            <SVG source="Wallet2" />
            <View style={styles.texts}>
              <Text style={textStyles.remark}>{strings('Wallet')}</Text>
              <Text style={textStyles.subjectPrice}>{price(amount)}</Text>
            </View>
          </View>
        )}
      </Loaded>
      <View style={styles.ways}>
        <Button
          title={strings('Recharge')}
          onPress={() => navigate('TransationScreenDarvo')}
          style={[styles.way, { backgroundColor: darvoMyColors.textColorInWhiteBG }]}
          titleStyle={textStyles.button}
        />
        <Button
          title={strings('Transformation')}
          onPress={() => navigate('ChargeFromWalletDarvo')}
          style={[styles.way, { backgroundColor: darvoMyColors.redLight }]}
          titleStyle={[textStyles.button, { color: darvoMyColors.red }]}
        />
      </View>
      <Loaded answer={history}>
        {(transactions) =>
          transactions.length > 0 && (
            <>
              <PageHeading>{strings('Recent operations')}</PageHeading>
              <View style={[marketBox, styles.operations]}>
                <WalletHistory transactions={transactions} />
              </View>
            </>
          )
        }
      </Loaded>
    </AccountPage>
  );
}

/**
 * The two buttons share the row equally through flex, and their radius is half their minimum
 * height. The background differs per button and is therefore added where each is drawn.
 */
const styles = StyleSheet.create({
  balance: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  texts: { flex: 1, gap: 4 },
  ways: { flexDirection: 'row', gap: 12 },
  way: { flex: 1, minHeight: 48, paddingHorizontal: 16, borderRadius: 24 },
  operations: { paddingHorizontal: 16 },
});
