/*
 * Draws a bell button with a badge and opens the notifications on a tap. The number comes from the
 * caller or else from the session's counts in the store, so the badge follows the store by itself.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { useAppSelector } from '../core/store/appStore';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface NotificationBellProps {
  /** In place of how many are not yet read. */
  count?: number;
}

/** Leads to the notifications. */
export function NotificationBell({ count }: NotificationBellProps) {
  const { navigate } = useNavigation();
  // Only a missing count falls back to the store: a count of 0 hides the badge even if the store
  // says 3. With 0 the label also goes without a number.
  const unread = useAppSelector(({ session }) => count ?? session.counts.notificaions);

  return (
    <Touchable
      label={[strings('Notifications'), unread || ''].join(' ')}
      onPress={() => navigate('Notifactions')}
      style={styles.button}
    >
      <SVG source="Notifaction" />
      {!!unread && <Text style={styles.badge}>{unread}</Text>}
    </Touchable>
  );
}

/**
 * A badge as wide as it is high, 17 with a radius of 8.5, is a circle; longer numbers stretch it
 * into a pill.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 6,
    end: 4,
    minWidth: 17,
    height: 17,
    borderRadius: 8.5,
    overflow: 'hidden',
    fontFamily: myfonts.SemiBold,
    fontSize: 11,
    lineHeight: 17,
    textAlign: 'center',
    color: myColors.white,
    backgroundColor: myColors.primary,
  },
});
