/*
 * Shows the customer's balance, or GuestPage to those who are not signed in. Wallet makes that
 * choice, and Balance loads the amount and draws it. Loaded stands between the request and the
 * box, so the amount is formatted once there is one.
 */
import { Image, StyleSheet, View } from 'react-native';

import { useCustomer } from '../../auth/customer';
import { GuestPage } from '../../auth/GuestPage';
import { Loaded } from '../../components/lists/Loaded';
import { PngImages } from '../../components/PngImages';
import { Text } from '../../components/Text';
import { whiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { AccountPage } from '../AccountPage';
import { useCredit } from '../useCredit';

/** What the customer has with us. */
export function Wallet() {
  const isSignedIn = !!useCustomer();
  // Set before the choice below, so guests get the title as well.
  useTitle(strings('Wallet'));
  return isSignedIn ? <Balance /> : <GuestPage />;
}

/**
 * A component of its own so that useCredit runs for signed-in customers alone; inside Wallet the
 * hook could not stand behind a condition.
 */
function Balance() {
  const balance = useCredit('balance');
  const price = usePrice();

  // The box is a function of the amount and not a ready element, since there is no amount until
  // the answer is there. A failed request therefore shows no 0, while an answer without a balance
  // does.
  return (
    <AccountPage>
      <Loaded answer={balance}>
        {(amount) => (
          <View style={[whiteBox, styles.box]}>
            <View style={styles.row}>
              <Image source={PngImages.Cash} style={styles.picture} accessible={false} />
              <Text style={styles.title}>{strings('Available Balance')}</Text>
            </View>
            <Text style={styles.balance}>{price(amount)}</Text>
          </View>
        )}
      </Loaded>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 24, height: 24, resizeMode: 'contain' },
  title: { flex: 1, fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
  balance: { fontFamily: myfonts.SemiBold, fontSize: 28, color: myColors.primary },
});
