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
  const [isOpen, setIsOpen] = useState(false);
  // Stays as it is when the window closes, which an iPhone shows fading.
  const [way, setWay] = useState<'phone' | 'contacts'>('phone');
  const ways = { onSent, onClose: () => setIsOpen(false) };

  // One window for both: an iPhone opens none while another is closing.
  const invitation = (
    <Dialog
      isVisible={isOpen}
      label={strings('invite your friends')}
      onClose={ways.onClose}
      backdrop={myColors.backdropColor}
      style={way === 'contacts' ? styles.panel : styles.card}
    >
      {way === 'contacts' ? (
        <ContactsList {...ways} />
      ) : (
        <InviteFriends {...ways} onAllowContacts={() => setWay('contacts')} />
      )}
    </Dialog>
  );

  const invite = () => {
    setWay('phone');
    setIsOpen(true);
  };
  return { invite, invitation };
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
