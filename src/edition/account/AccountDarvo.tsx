/*
 * Shows the guest page or, where there is a customer, their account. The outer component reads the
 * customer and hands the record down, so the inner one can rely on having it. Presses that lead to
 * other screens go through `navigate`, while the invitation, the choice of a language and logging
 * out are handled on the page itself, with state from hooks. What these open is rendered at the
 * end of the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AccountEntries } from '../../account/AccountEntries';
import { AccountPage } from '../../account/AccountPage';
import { LanguageModal } from '../../account/LanguageModal';
import { ProfileLink } from '../../account/profile/ProfileLink';
import { useInvitation } from '../../account/referrals/useInvitation';
import { Shortcuts } from '../../account/Shortcuts';
import { useFreshCustomer } from '../../account/useFreshCustomer';
import { logOut } from '../../auth/authRequests';
import { useCustomer } from '../../auth/customer';
import { GuestPage } from '../../auth/GuestPage';
import type { UserRecord } from '../../auth/records';
import { useBusy } from '../../core/requests/useBusy';
import { leavePages } from '../../core/routing/keptPages';
import type { ScreenProps } from '../../core/routing/routes';
import { darvoMyColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { InviteFriendsDarvo } from './InviteFriendsDarvo';
import { ShareAppDarvo } from './ShareAppDarvo';
import { VipBannerDarvo } from './VipBannerDarvo';

/** The home of everything that is the customer's own, in the market. */
export function AccountDarvo(screen: ScreenProps<'AccountDarvo'>) {
  const customer = useCustomer();
  // The account is a component of its own so that its hooks run only while there is a customer.
  // When the record goes, the page is unmounted and its state goes with it.
  return customer ? <CustomerPage customer={customer} {...screen} /> : <GuestPage />;
}

function CustomerPage({
  customer,
  navigation: { navigate },
}: ScreenProps<'AccountDarvo'> & { customer: UserRecord }) {
  // Without a balance the wallet entry has no detail. A balance of 0 is still an amount and is
  // written with its currency, which is why the entry compares with undefined.
  const { balance, points } = customer;
  // The header pads itself by this inset and 16 more: an inset of 47 makes 63.
  const { top } = useSafeAreaInsets();
  const price = usePrice();
  const [isChangingLanguage, setIsChangingLanguage] = useState(false);
  // A second press is ignored while the first log-out is running, and `isLeaving` marks the entry
  // as busy meanwhile.
  const [leave, isLeaving] = useBusy(logOut);
  // The hook gives back a handler for the band and an element for the page. The element has to
  // stay in the output below, or what the handler opens would have no place to appear.
  const { invite, invitation } = useInvitation({ byPhone: InviteFriendsDarvo });
  useFreshCustomer();

  return (
    <AccountPage
      top={
        <View style={[styles.customer, { paddingTop: top + 16 }]}>
          <ProfileLink
            customer={customer}
            phone={customer.mobile}
            onPress={() => navigate('EditeProfileDarvo')}
          />
        </View>
      }
    >
      {customer.is_vip && <VipBannerDarvo isVIP onPress={() => navigate('BeVIP')} />}
      <Shortcuts
        entries={[
          {
            title: 'Orders',
            icon: 'DarvoReservations',
            onPress: () => navigate('MyOrdersDarvo'),
          },
          { title: 'MyAds', icon: 'DarvoMyAds', onPress: () => navigate('MyAds') },
          {
            title: 'edite profile',
            icon: 'DarvoEditAccount',
            onPress: () => navigate('EditeProfileDarvo'),
          },
        ]}
      />
      <View style={styles.band}>
        <ShareAppDarvo points={1000} onPress={invite} />
      </View>
      <AccountEntries
        entries={[
          {
            title: 'My Wallet',
            detail: balance === undefined ? undefined : price(balance),
            icon: 'DarvoWallet',
            onPress: () => navigate('WalletDarvo'),
          },
          {
            title: 'My Points',
            detail: points,
            icon: 'DarvoPoints',
            onPress: () => navigate('MyPointsDarvo'),
          },
          { title: 'Favorite', icon: 'DarvoFavorite', onPress: () => navigate('FavoritesDarvo') },
          {
            title: 'My saved addresses',
            icon: 'DarvoSavedAddress',
            onPress: () => navigate('SavedAddressesDarvo'),
          },
          {
            title: 'Share App',
            icon: 'DarvoShareApp',
            onPress: () => navigate('ShareAppScreenDarvo'),
          },
          {
            title: 'Change the language',
            icon: 'DarvoChangeLanguage',
            onPress: () => setIsChangingLanguage(true),
          },
        ]}
      />
      <AccountEntries
        entries={[
          {
            title: 'Log out',
            icon: 'LogOut',
            color: darvoMyColors.red,
            busy: isLeaving,
            // `leave` is handed over, not called here: logging out starts only when `leavePages`
            // calls it.
            onPress: () => leavePages(leave),
          },
        ]}
      />
      {invitation}
      <LanguageModal isVisible={isChangingLanguage} onClose={() => setIsChangingLanguage(false)} />
    </AccountPage>
  );
}

/**
 * In the band, the margin of -16 and the padding of 16 cancel out, so the colour reaches further
 * while the content stays in line with the entries.
 */
const styles = StyleSheet.create({
  customer: { paddingHorizontal: 16 },
  // From edge to edge.
  band: { marginHorizontal: -16, padding: 16, backgroundColor: darvoMyColors.yellowLight },
});
