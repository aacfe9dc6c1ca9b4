/*
 * Shows the live chat as a web page inside the app, and only for a signed-in customer; without one
 * the frame stays empty. The address carries the customer's details and is also the key of
 * `WebPage`, so another customer gets a newly mounted page.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useCustomer } from '../../auth/customer';
import type { UserRecord } from '../../auth/records';
import { buildSettings } from '../../core/buildSettings';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { defultStyles } from '../../core/theme/Theme';
import { AboveKeyboard } from '../../platform/AboveKeyboard';
import { WebPage } from '../../platform/WebPage';

/** The live chat, an outside service that hears who is writing and nothing else. */
export function ChatWebView() {
  const user = useCustomer();
  // The header stands above this view, so its height has to be counted in when the page makes room
  // for the keyboard.
  const headerHeight = useHeaderHeight();
  const title = strings('Direct contact');
  useTitle(title);

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      <AboveKeyboard keyboardVerticalOffset={headerHeight} style={styles.page}>
        {user && <WebPage key={chatAddress(user)} address={chatAddress(user)} title={title} />}
      </AboveKeyboard>
    </SafeAreaView>
  );
}

function chatAddress({ id, first_name, mobile }: UserRecord) {
  // Empty parts are left out, so no stray hyphens appear: id 7 without a first name and with
  // mobile 501234567 gives "7-501234567".
  const name = [id, first_name, mobile].filter(Boolean).join('-');
  // Encoded because a name may hold characters that have a meaning in a query: "A&B" becomes
  // "A%26B" and stays one value.
  return `${buildSettings.liveChatUrl}?name=${encodeURIComponent(name)}`;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
