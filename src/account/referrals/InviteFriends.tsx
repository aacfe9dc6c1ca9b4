/*
 * Draws the first step of the invitation window: a title that can close it, a box for inviting by
 * phone number, and a button that moves on to the address book. It keeps no state of its own.
 * `onAllowContacts` goes to the button, while the remaining props are gathered as `phone` and
 * handed whole to `InvitePhone`, which does the sending. `useInvitation` draws this component
 * unless it is given another one as `byPhone`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { FormStyles } from '../../components/FormStyles';
import { SVG } from '../../components/icons/SVG';
import { ModalTitle } from '../../components/modals/ModalTitle';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { InvitePhone } from './InvitePhone';
import type { InvitePhoneProps } from './usePhoneInvitation';

/**
 * `onClose` serves twice: the title gets it for its press, and the phone form calls it after the
 * server has answered.
 */
export interface InviteFriendsProps extends InvitePhoneProps {
  /** Goes on to the friends in the address book. */
  onAllowContacts: () => void;
}

/** The first thing that the window of an invitation shows. */
export const InviteFriends = ({ onAllowContacts, ...phone }: InviteFriendsProps) => (
  <>
    <ModalTitle title={strings('invite your friends')} onPress={phone.onClose} />
    <View style={styles.content}>
      <View style={styles.phone}>
        <View style={styles.label}>
          <Text style={styles.text}>{strings('phone number')}</Text>
          <SVG source="Arows" />
        </View>
        <InvitePhone {...phone} />
      </View>
      <Text style={styles.text}>{strings('Share with your contacts')}</Text>
      <Button
        title={strings('Allow your contacts to be uploaded')}
        onPress={onAllowContacts}
        style={[FormStyles.btnContainer, styles.button]}
        titleStyle={FormStyles.btnTxt}
      />
    </View>
  </>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 0 },
  phone: { gap: 12, padding: 12, borderRadius: 8, backgroundColor: myColors.primaryLight2 },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: '#171717' },
  button: { width: '100%' },
});
