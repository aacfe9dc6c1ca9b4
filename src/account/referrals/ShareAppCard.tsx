/*
 * Draws one invited friend as a white box with name, phone number and status, and the coupon below
 * once the invitation has won. `success` alone decides the status word, its colour and whether the
 * coupon appears. The code isn't examined here, so the caller has to pass a `success` that fits
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { ActivatedCopon } from '../../checkout/ActivatedCopon';
import { Text } from '../../components/Text';
import { whiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';

interface ShareAppCardProps {
  /**
   * Missing or empty, its line is dropped. The `!!` turns an empty string into `false`, since
   * React Native wants strings inside a `Text`, not straight in a `View`.
   */
  name?: string;
  phone?: string;
  /** The invitation has won the coupon `code`; before that it is pending. */
  success?: boolean;
  /**
   * Read only together with `success`, so a waiting entry can pass the word "Pending" here without
   * it being shown.
   */
  code?: string;
}

/** Somebody whom the customer has invited. */
export const ShareAppCard = ({ name, phone, success = false, code = '' }: ShareAppCardProps) => (
  <View style={[whiteBox, styles.card]}>
    <View style={styles.row}>
      <View style={styles.friend}>
        {!!name && <Text style={styles.name}>{name}</Text>}
        <Text style={styles.phone}>{phone}</Text>
      </View>
      <Text style={[styles.status, success && styles.won]}>
        {strings(success ? 'Success' : 'Pending')}
      </Text>
    </View>
    {success && <ActivatedCopon noDelete coponText={code} style={styles.ticket} />}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  friend: { flex: 1, gap: 4 },
  name: { fontFamily: myfonts.SemiBold, fontSize: 16, color: '#171717' },
  phone: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
  status: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
  won: { color: myColors.green1 },
  ticket: { alignSelf: 'center' },
});
