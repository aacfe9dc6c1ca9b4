/*
 * Shows the conversation about an ad and lets the customer write in it. `Chat` brings the two ways
 * of opening the page to one form, sets the header and turns guests away. `Conversation` then
 * loads the messages, sends new ones and reloads, and `MessageList` draws them. A sent message is
 * added to the loaded ones at once, and the reload that follows replaces this provisional entry
 * with what the server holds.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import dayjs from 'dayjs';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useCustomer } from '../auth/customer';
import { fullName } from '../auth/fullName';
import { GuestPage } from '../auth/GuestPage';
import { CustomInputMarket } from '../components/fields/CustomInputMarket';
import { BackTitle } from '../components/headers/BackTitle';
import { SVG } from '../components/icons/SVG';
import { useKeptClear } from '../components/keptClear';
import { ItemList } from '../components/lists/ItemList';
import { Loaded } from '../components/lists/Loaded';
import { Loader } from '../components/lists/Loader';
import { Portrait } from '../components/Portrait';
import { Touchable } from '../components/Touchable';
import { isRTL, strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { useOnReturn } from '../core/routing/useOnReturn';
import { defultStyles, myColors } from '../core/theme/Theme';
import { useSeenCount } from '../core/useSeenCount';
import { AboveKeyboard } from '../platform/AboveKeyboard';
import { AdStrip } from './AdStrip';
import { _sendMessage, getMessages } from './chatApi';
import { ChatCard } from './ChatCard';
import { otherMember } from './chatRules';
import type { Ad, ChatMessage } from './records';

/** What the customer and somebody else write to each other about an ad. */
export function Chat({ navigation, route: { params } }: ScreenProps<'Chat'>) {
  const customer = useCustomer();
  // The list of chats passes a whole chat, the page of an ad just the ad and the id of the room.
  // The same test later decides where the strip of the ad leads.
  const isFromList = 'chat' in params;
  const thread = isFromList ? params.chat : { ad: params.ad, id: params.chatRoomId };
  const { ad, id: room } = thread;
  const other = otherMember(thread, customer);
  const name = fullName(other ?? {});
  const image = other?.image;

  // This has to stay above the return for guests, as React needs the same hooks in the same order
  // on each render. It depends on the name and the image, not on `other`, so a new object with the
  // same content doesn't set the header again.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: ({ tintColor }) => (
        <BackTitle
          before={<Portrait uri={image} size={27} />}
          title={name}
          color={tintColor}
          onPress={navigation.goBack}
        />
      ),
    });
  }, [navigation, name, image]);

  // Guests stop here. The messages are requested inside `Conversation`, so none are asked for
  // without a customer. Its key holds the ad and the room: if either changes, a new one is
  // mounted, and neither typed text nor loaded messages pass into another conversation.
  if (!customer) return <GuestPage />;
  return (
    <Conversation
      key={`${ad.id} ${room}`}
      ad={ad}
      room={room}
      other={name}
      // The page of the ad lies right below, unless the list does.
      showAd={() =>
        isFromList ? navigation.push('MarketProduct', { adId: ad.id }) : navigation.goBack()
      }
    />
  );
}

interface ConversationProps {
  ad: Ad;
  /**
   * May be missing; the messages are then asked for and sent with the id of the ad and no room.
   */
  room?: number;
  /** The name of whom the customer talks with. */
  other: string;
  showAd: () => void;
}

function Conversation({ ad, room, other, showAd }: ConversationProps) {
  const messages = useAnswer(getMessages, ad.id, room);
  const [text, setText] = useState('');
  const headerHeight = useHeaderHeight();
  const field = useKeptClear();
  // Messages may have come in while another page was on top, so they are loaded again on return.
  useOnReturn(messages.reload);
  useSeenCount('chat');

  const [send, isSending] = useBusy(async () => {
    Keyboard.dismiss();
    // The field can't be edited while sending, so `text` is still what the customer sees. It is
    // cleared only after success; after a failure it stays there for another try.
    if (await _sendMessage(text, ad.id, room)) {
      setText('');
      const created_at = dayjs().format('YYYY-MM-DD HH:mm:ss');
      // Appended at the end, as the messages run from the oldest to the newest. The type 'sending'
      // makes the card appear as the customer's own.
      messages.update((all) => [...all, { message: text, type: 'sending', created_at }]);
    }
    // The other one may have written meanwhile, and this may have arrived without an answer.
    messages.reload();
  });

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      <AboveKeyboard keyboardVerticalOffset={headerHeight} style={styles.page}>
        <AdStrip title={ad.name} onPressShowAd={showAd} />
        <View style={defultStyles.containerNew}>
          <Loaded answer={messages}>
            {(data) => <MessageList messages={data} other={other} />}
          </Loaded>
        </View>
        <View ref={field} style={styles.field}>
          <CustomInputMarket
            value={text}
            onChangeText={setText}
            placeholder={strings('write a message')}
            returnKeyType="done"
            editable={!isSending}
            leftComponet={() => (
              <SendButton isSending={isSending} disabled={!text} onPress={send} />
            )}
          />
        </View>
      </AboveKeyboard>
    </SafeAreaView>
  );
}

interface MessageListProps extends Pick<ConversationProps, 'other'> {
  messages: ChatMessage[];
}

function MessageList({ messages, other }: MessageListProps) {
  const list = useRef<FlatList>(null);
  const count = messages.length;
  // In an inverted list offset 0 is the bottom, where the newest message is. Only a new count
  // scrolls: going from 12 to 13 messages jumps down, while a reload that brings the same 13
  // leaves the reader in place.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [count]);

  return (
    <ItemList
      ref={list}
      // What is newest stays in sight when the keyboard opens.
      inverted
      // One item: a screen reader would begin with the newest of several.
      items={[messages]}
      renderItem={() => (
        <View role="log" style={styles.messages}>
          {messages.map(({ message, created_at, type }, index) => (
            <ChatCard key={index} message={message} date={created_at} type={type} writer={other} />
          ))}
        </View>
      )}
    />
  );
}

interface SendButtonProps {
  isSending: boolean;
  /**
   * Set while the field is empty, so no empty message can be sent.
   */
  disabled: boolean;
  onPress: () => void;
}

/**
 * The loader takes the place of the button while a message is on its way, which rules out a second
 * press. Both fill the same box of 40 by 40, so the field beside them doesn't shift.
 */
const SendButton = ({ isSending, disabled, onPress }: SendButtonProps) =>
  isSending ? (
    <View style={styles.send}>
      <Loader closeOpacity />
    </View>
  ) : (
    <Touchable
      small
      label={strings('Send')}
      disabled={disabled}
      onPress={onPress}
      style={[styles.send, disabled && styles.disabled]}
    >
      <SVG source="Send" rotateDegree={isRTL ? -90 : 0} />
    </Touchable>
  );

/**
 * The grey line and the white ground set the field apart from the messages that scroll above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  messages: { gap: 16, padding: 16 },
  field: {
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: myColors.borderLine,
    backgroundColor: '#FFFFFF',
  },
  send: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
});
