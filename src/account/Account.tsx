/*
 * Shows the account's first page: a guest page while there is no customer, and otherwise the
 * customer's profile, shortcuts, menu and log-out row. The outer component reads the customer and
 * hands it down as a prop, so the inner one and its hooks run only when a record is at hand. Two
 * local flags open the language and log-out dialogs, which are part of the page all the time and
 * only change visibility.
 */
import { useState } from 'react';

import { logOut } from '../auth/authRequests';
import { useCustomer } from '../auth/customer';
import { GuestPage } from '../auth/GuestPage';
import type { UserRecord } from '../auth/records';
import { VipBanner } from '../components/cards/VipBanner';
import { RootWindow } from '../components/modals/RootWindow';
import { strings } from '../core/localisation/Localization';
import { useBusy } from '../core/requests/useBusy';
import { leavePages } from '../core/routing/keptPages';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { myColors } from '../core/theme/Theme';
import { AccountEntries } from './AccountEntries';
import { AccountMenu } from './AccountMenu';
import { AccountPage } from './AccountPage';
import { LanguageModal } from './LanguageModal';
import { LogoutModal } from './LogoutModal';
import { ProfileBand } from './profile/ProfileBand';
import { ProfileLink } from './profile/ProfileLink';
import { ShareApp } from './referrals/ShareApp';
import { useInvitation } from './referrals/useInvitation';
import { Shortcuts } from './Shortcuts';
import { useFreshCustomer } from './useFreshCustomer';

/** The home of everything that is the customer's own. */
export function Account(screen: ScreenProps<'Account'>) {
  const customer = useCustomer();
  useTitle(strings('Profile'));
  // This return stands after both hooks, so their order is the same with and without a customer.
  // When the customer goes, CustomerPage unmounts and its dialog flags are lost with it.
  if (!customer) return <GuestPage signInRoute="InAppLoginStack" />;
  return <CustomerPage customer={customer} {...screen} />;
}

function CustomerPage({
  customer,
  navigation: { navigate },
}: ScreenProps<'Account'> & { customer: UserRecord }) {
  // A record without is_vip counts as no membership. The phone is put together below: country_code
  // 966 and mobile 5001234 give +9665001234, and without a code the mobile is passed on bare.
  const { mobile, country_code, is_vip = false } = customer;
  const [isChangingLanguage, setIsChangingLanguage] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  // A yes in the dialog calls leave, and isSigningOut then shows there as loading. A yes does not
  // reset isLeaving; only onPressClose does.
  const [leave, isSigningOut] = useBusy(logOut);
  const { invite, invitation } = useInvitation();
  useFreshCustomer();

  return (
    <AccountPage
      top={
        <ProfileBand>
          <ProfileLink
            customer={customer}
            phone={mobile && country_code ? `+${country_code}${mobile}` : mobile}
            onPress={() => navigate('EditeProfile')}
          />
        </ProfileBand>
      }
    >
      <Shortcuts
        entries={[
          { title: 'Orders', icon: 'Orders', onPress: () => navigate('MyOrders') },
          { title: 'my points', icon: 'StarPoints', onPress: () => navigate('MyPoints') },
          { title: 'edite profile', icon: 'Settings', onPress: () => navigate('EditeProfile') },
        ]}
      />
      <VipBanner isVIP={is_vip} onPress={() => navigate('BeVIP')} />
      <ShareApp points={1000} onPress={invite} />
      <AccountMenu isVip={is_vip} onChangeLanguage={() => setIsChangingLanguage(true)} />
      <AccountEntries
        entries={[
          {
            title: 'Log out',
            icon: 'LogOut',
            color: myColors.red,
            // The question is opened by the callback, not by the tap itself, so leavePages decides
            // when it appears.
            onPress: () => leavePages(() => setIsLeaving(true)),
          },
        ]}
      />
      {invitation}
      <LanguageModal isVisible={isChangingLanguage} onClose={() => setIsChangingLanguage(false)} />
      <RootWindow>
        <LogoutModal
          isVisible={isLeaving}
          loading={isSigningOut}
          onPressYes={leave}
          onPressClose={() => setIsLeaving(false)}
        />
      </RootWindow>
    </AccountPage>
  );
}
