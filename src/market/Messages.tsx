/*
 * Lists the signed-in customer's conversations page by page and opens either a chat or the ad it
 * is about. `Messages` only decides between the list and the guest page; `Threads` does the
 * loading, so nothing is requested for a guest.
 */
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../auth/customer';
import { fullName } from '../auth/fullName';
import { GuestPage } from '../auth/GuestPage';
import { ItemList } from '../components/lists/ItemList';
import { useEndPoint } from '../components/lists/useEndPoint';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { useOnReturn } from '../core/routing/useOnReturn';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { useSeenCount } from '../core/useSeenCount';
import { otherMember } from './chatRules';
import { MessageCard } from './MessageCard';
import { ChatThread } from './records';

/** The customer's conversations about ads, the last one first. */
export function Messages(props: ScreenProps<'Messages'>) {
  const isSignedIn = !!useCustomer();
  useTitle(strings('Messages'));
  return isSignedIn ? <Threads {...props} /> : <GuestPage />;
}

function Threads({ navigation }: ScreenProps<'Messages'>) {
  const customer = useCustomer();
  // `keyOf` goes to both the loader and the list, so the two tell conversations apart by the same
  // id.
  const threads = useEndPoint({ EndPoint: 'chat', pages: true }, { readItem: ChatThread, keyOf });
  // Coming back from a chat refreshes the list, as its last message may have changed. Pulling down
  // instead calls `reload` with `emptied`.
  useOnReturn(threads.refresh);
  useSeenCount('chat');

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...threads}
        keyOf={keyOf}
        onPull={() => threads.reload({ emptied: true })}
        renderItem={({ item }) => {
          const { ad, last_message } = item;
          // May find nobody; the card then gets the name of an empty person and no picture.
          const other = otherMember(item, customer);
          return (
            <MessageCard
              adTitle={ad.name}
              senderName={fullName(other ?? {})}
              imageUri={other?.image}
              lastMessage={last_message?.message}
              date={last_message?.created_at}
              onPress={() => navigation.push('Chat', { chat: item })}
              onPressShowAd={() => navigation.push('MarketProduct', { adId: ad.id })}
            />
          );
        }}
        contentContainerStyle={styles.threads}
      />
    </View>
  );
}

/**
 * Turns the id into text, as list keys are strings. Being a constant below its users is fine,
 * since they read it only when rendering.
 */
const keyOf = ({ id }: ChatThread) => String(id);

const styles = StyleSheet.create({ threads: { gap: 12, padding: 16, paddingBottom: 24 } });
