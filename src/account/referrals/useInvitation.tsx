import { useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { Dialog } from '../../components/modals/Dialog';
import { useIsMarket } from '../../core/AppType';
import { strings } from '../../core/localisation/Localization';
import { screenHeight, screenWidth } from '../../core/theme/sizing';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { ContactsList } from './ContactsList';
import { InviteFriends, type InviteFriendsProps } from './InviteFriends';

interface InvitationOptions {
  /** Called once invitations were sent. */
  onSent?: () => void;
  /** What the window shows first, in the look of the section. */
  byPhone?: ComponentType<InviteFriendsProps>;
}

/** The window in which a customer invites friends, to be drawn by the page, and what opens it. */
export function useInvitation({
  onSent,
  byPhone: ByPhone = InviteFriends,
}: InvitationOptions = {}) {
  const { backdropColor = 'rgba(0, 0, 0, 0.5)' } = useMyColors();
  const phoneStyle = useIsMarket() ? styles.sheet : styles.card;
  const [isOpen, setIsOpen] = useState(false);
  // Stays as it is when the window closes, which an iPhone shows fading.
  const [way, setWay] = useState<'phone' | 'contacts'>('phone');
  const ways = { onSent, onClose: () => setIsOpen(false) };

  // One window for both, so that the page doesn't light up between them.
  const invitation = (
    <Dialog
      isVisible={isOpen}
      label={strings('invite your friends')}
      onClose={ways.onClose}
      backdrop={backdropColor}
      style={way === 'contacts' ? styles.panel : phoneStyle}
    >
      {way === 'contacts' ? (
        <ContactsList {...ways} />
      ) : (
        <ByPhone {...ways} onAllowContacts={() => setWay('contacts')} />
      )}
    </Dialog>
  );

  const invite = () => {
    setWay('phone');
    setIsOpen(true);
  };
  return { invite, invitation };
}

const sheet = {
  marginTop: 'auto',
  width: '100%',
  borderTopStartRadius: 24,
  borderTopEndRadius: 24,
  overflow: 'hidden',
  backgroundColor: myColors.white,
} as const;

const styles = StyleSheet.create({
  card: { width: screenWidth - 32, borderRadius: 12, backgroundColor: myColors.white },
  sheet,
  panel: { ...sheet, height: screenHeight * 0.86 },
});
