import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Dialog } from '../../components/modals/Dialog';
import { strings } from '../../core/localisation/Localization';
import { screenHeight, screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { ContactsList } from './ContactsList';
import { InviteFriends } from './InviteFriends';

/**
 * The window in which a customer invites friends, to be drawn by the page, and what opens it. `onSent`
 * is called once invitations were sent.
 */
export function useInvitation(onSent?: () => void) {
  const [shown, setShown] = useState<'phone' | 'contacts'>();
  const ways = { onSent, onClose: () => setShown(undefined) };

  // One window for both: an iPhone opens none while another is closing.
  const invitation = (
    <Dialog
      isVisible={!!shown}
      label={strings('invite your friends')}
      onClose={ways.onClose}
      backdrop={myColors.backdropColor}
      style={shown === 'contacts' ? styles.panel : styles.card}
    >
      {shown === 'contacts' ? (
        <ContactsList {...ways} />
      ) : (
        <InviteFriends {...ways} onAllowContacts={() => setShown('contacts')} />
      )}
    </Dialog>
  );

  return { invite: () => setShown('phone'), invitation };
}

const styles = StyleSheet.create({
  card: { width: screenWidth - 32, borderRadius: 12, backgroundColor: myColors.white },
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: screenHeight * 0.86,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: myColors.white,
  },
});
