/*
 * Draws one notification: its message, its date if it has one, and a coloured strip while it is
 * unread.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import type { AppNotification } from './records';

interface NotifcationCardProps {
  notification: AppNotification;
}

/**
 * A missing is_read counts as unread. The strip carries a label, since colour alone would tell a
 * screen reader nothing. The date is printed just as it was sent.
 */
export const NotifcationCard = ({
  notification: { message, created_at, is_read },
}: NotifcationCardProps) => (
  <View style={[whiteBox, styles.card]}>
    {!is_read && <View role="img" aria-label={strings('Unread')} style={styles.unread} />}
    <Text style={styles.message}>{message}</Text>
    {!!created_at && <Text style={styles.date}>{created_at}</Text>}
  </View>
);

/**
 * The strip is taken out of the layout and pinned to the card's starting edge, which is the right
 * one in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: { gap: 4, marginHorizontal: 16, padding: 16, overflow: 'hidden' },
  unread: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    width: 4,
    backgroundColor: myColors.primary,
  },
  message: { fontFamily: myfonts.Regular, fontSize: 14, lineHeight: 22, color: myColors.primary },
  date: {
    alignSelf: 'flex-end',
    fontFamily: myfonts.Regular,
    fontSize: 12,
    color: myColors.textPrimary,
  },
});
