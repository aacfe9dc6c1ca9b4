/*
 * Connects the share card to the invitation flow: a press calls invite, and whatever the hook
 * returns as the invitation is drawn below the card.
 */
import { AccountPage } from '../../account/AccountPage';
import { useInvitation } from '../../account/referrals/useInvitation';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { InviteFriendsDarvo } from './InviteFriendsDarvo';
import { ShareAppDarvo } from './ShareAppDarvo';

export function ShareAppScreenDarvo() {
  // The hook receives the market's component for inviting by phone; its invitation must stay in
  // the page to be seen.
  const { invite, invitation } = useInvitation({ byPhone: InviteFriendsDarvo });
  useTitle(strings('Share App'));

  return (
    <AccountPage>
      <ShareAppDarvo points={1000} onPress={invite} />
      {invitation}
    </AccountPage>
  );
}
