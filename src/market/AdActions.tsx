/*
 * Draws the row of buttons for an ad: for others the ways to call, write or chat, for its owner
 * the ways to mark it sold, edit or remove it. Both rows share one frame, which keeps them clear
 * of the lower screen inset. The owner's row has no state of its own: whoever renders it passes in
 * the handlers and the busy flag that useAdChanges returned.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { Loader } from '../components/lists/Loader';
import { strings } from '../core/localisation/Localization';
import type { Navigation } from '../core/routing/routes';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import { openLink } from '../platform/openLink';
import { adForm } from './adForm';
import { contactLinks } from './adRules';
import type { Ad } from './records';
import type { useAdChanges } from './useAdChanges';

/** The ways to the owner of an ad, which stay in reach while the page scrolls. */
export function ContactBar({ ad }: { ad: Ad }) {
  const { push } = useNavigation<Navigation>();
  const { call, whatsApp } = contactLinks(ad);
  // With no link to call, no link to WhatsApp and no leave to chat, only an empty bar with its
  // border would remain, so nothing is drawn.
  if (!call && !whatsApp && !ad.allow_chat) return null;

  return (
    <Bar>
      {!!call && (
        <CustomButton
          title={strings('Call')}
          before={<SVG source="Call" {...icon} />}
          color={BLACK}
          onPress={() => openLink(call)}
          style={[styles.button, styles.main]}
        />
      )}
      {!!whatsApp && (
        <CustomButton
          title={strings('whatsapp')}
          before={<SVG source="WhatsApp" width={20} height={20} style={icon.style} />}
          color={BLACK}
          onPress={() => openLink(whatsApp)}
          style={[styles.button, styles.other]}
        />
      )}
      {ad.allow_chat && (
        <CustomButton
          title={strings('chat kalvora')}
          color={BLACK}
          onPress={() => push('Chat', { ad, chatRoomId: ad.chat_room_id })}
          style={[styles.button, styles.other, styles.chat]}
        />
      )}
    </Bar>
  );
}

/**
 * Derived from what the hook returns, so a change of these three members there shows up here as a
 * type error.
 */
interface OwnerBarProps extends Pick<
  ReturnType<typeof useAdChanges>,
  'isChanging' | 'markSold' | 'remove'
> {
  ad: Ad;
}

/** What its owner can do with an ad. */
export function OwnerBar({ ad, isChanging, markSold, remove }: OwnerBarProps) {
  const { navigate } = useNavigation();
  // While a change runs, the loader takes the place of all three buttons, so that no second change
  // can be started from here.
  if (isChanging) {
    return (
      <Bar>
        <Loader small closeOpacity color={BLACK} />
      </Bar>
    );
  }
  return (
    <Bar>
      <CustomButton
        title={strings('Sold')}
        color={BLACK}
        fontSize={14}
        onPress={markSold}
        style={[styles.button, styles.main]}
      />
      <CustomButton
        title={strings('Edit')}
        color={BLACK}
        fontSize={14}
        onPress={() => navigate(...adForm({ ad }))}
        style={[styles.button, styles.other]}
      />
      <CustomButton
        title={strings('Remove Ad')}
        color={myColors.red}
        fontSize={14}
        onPress={remove}
        style={[styles.button, styles.other]}
      />
    </Bar>
  );
}

function Bar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // The inset comes on top of the bar's own 12: with an inset of 34 the padding is 46, without one
  // it stays 12.
  return <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>{children}</View>;
}

/**
 * Read only when a component renders, by which time the module has run to its end. Code further up
 * that used it while loading would fail.
 */
const BLACK = darvoMyColors.buttonPrimaryText;
const icon = { width: 20, height: 20, color: BLACK, style: { marginEnd: 8 } };

/**
 * Wrapping lets the chat button, whose basis is the full width, drop below the others, which share
 * the first row equally.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 72,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: myColors.borderLine,
    backgroundColor: '#FFFFFF',
  },
  button: { flex: 1, minWidth: 0, height: 48 },
  main: { backgroundColor: darvoMyColors.buttonPrimary },
  /** In a row of its own. */
  chat: { flexBasis: '100%', borderRadius: 24 },
  other: { borderWidth: 1, borderColor: myColors.cardBorder, backgroundColor: '#FFFFFF' },
});
