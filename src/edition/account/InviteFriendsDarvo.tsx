/*
 * Lays out the start of an invitation: a coloured top with a close button, a title and a white
 * panel for a phone number, and below it a button for sharing with the contacts. The number goes
 * through `InvitePhoneDarvo`, which gets all props but `onAllowContacts`. That one belongs to the
 * lower button alone.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { InviteFriendsProps } from '../../account/referrals/InviteFriends';
import { CloseButton } from '../../components/buttons/CloseButton';
import { MainButton } from '../../components/buttons/MainButton';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { InvitePhoneDarvo } from './InvitePhoneDarvo';

/** The first thing that the market's window of an invitation shows. */
export function InviteFriendsDarvo({ onAllowContacts, ...phone }: InviteFriendsProps) {
  // The lower part adds 24 to this inset, so an inset of 34 gives a padding of 58 and the button
  // stays clear of the bottom edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <View style={styles.top}>
        <View style={styles.close}>
          <CloseButton onPress={phone.onClose} />
        </View>
        <Text role="heading" style={styles.title}>
          {strings('invite your friends')}
        </Text>
        <View style={styles.phone}>
          <Text style={styles.label}>{strings('phone number')}</Text>
          <SVG source="Arows" color={blue} />
          <View style={styles.field}>
            <InvitePhoneDarvo {...phone} />
          </View>
        </View>
      </View>
      <View style={[styles.contacts, { paddingBottom: bottom + 24 }]}>
        <Text style={styles.text}>{strings('Share with your contacts')}</Text>
        <MainButton
          title={strings('Allow your contacts to be uploaded')}
          onPress={onAllowContacts}
        />
      </View>
    </>
  );
}

/**
 * Has to stand above the styles, which read it as soon as the module loads. The component may use
 * it from further up, as it reads it only when it renders.
 */
const blue = darvoMyColors.textColorInWhiteBG;

/**
 * The panel has round corners only at its top, as it ends flush with the coloured part and the
 * lower part follows directly.
 */
const styles = StyleSheet.create({
  top: { gap: 16, paddingTop: 16, paddingHorizontal: 16, backgroundColor: blue },
  close: { alignSelf: 'flex-end' },
  title: { ...textStyles.heading, textAlign: 'center', color: myColors.white },
  phone: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    backgroundColor: myColors.white,
  },
  label: { ...textStyles.title, color: blue },
  field: { width: '100%', marginTop: 8 },
  contacts: { gap: 16, padding: 16 },
  text: { ...textStyles.text, textAlign: 'center' },
});
