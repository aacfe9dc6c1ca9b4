/*
 * Lists the customer's notifications under a header that scrolls as part of the list. The answer
 * passes through asList, and the items are then replaced by a filtered list, so that prop has to
 * stay after the spread.
 */
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../auth/customer';
import { CustomHeader } from '../components/headers/CustomHeader';
import { asList } from '../components/lists/asList';
import { ItemList } from '../components/lists/ItemList';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { useOnReturn } from '../core/routing/useOnReturn';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';
import { useSeenCount } from '../core/useSeenCount';
import { getNotifications } from './accountRequests';
import { NotifcationCard } from './NotifcationCard';

/** What the customer was told. Seeing the page counts as having seen the news. */
export function Notifactions() {
  // Without a customer there is no request to make, but the hook is still called, which keeps the
  // hook order. Entries with an empty message are filtered out below, and before any data the
  // items are undefined.
  const notifications = useAnswer(useCustomer() ? getNotifications : undefined);
  // Coming back to the page loads the list again.
  useOnReturn(notifications.reload);
  // The same key, spelled this way, is what NotificationBell reads from the session's counts, so
  // the two must change together.
  useSeenCount('notificaions');

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...asList(notifications)}
        items={notifications.data?.filter(({ message }) => message)}
        showNoData={false}
        header={
          <View>
            <CustomHeader />
            <Text role="heading" style={styles.title}>
              {strings('Notifications')}
            </Text>
          </View>
        }
        renderItem={({ item }) => <NotifcationCard notification={item} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingBottom: 24 },
  title: {
    padding: 16,
    paddingBottom: 6,
    fontFamily: myfonts.SemiBold,
    fontSize: 18,
    color: myColors.primary,
  },
});
