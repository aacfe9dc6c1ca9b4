import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { logOut } from '../auth/authRequests';
import { useCustomer } from '../auth/customer';
import { fullName } from '../auth/fullName';
import { GuestPage } from '../auth/GuestPage';
import type { UserRecord } from '../auth/records';
import { VipBanner } from '../components/cards/VipBanner';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { whiteBox } from '../components/whiteBox';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { useBusy } from '../core/useBusy';
import { useTitle } from '../core/useTitle';
import { AccountMenu, MenuRow } from './AccountMenu';
import { AccountPage } from './AccountPage';
import { LanguageModal } from './LanguageModal';
import { LogoutModal } from './LogoutModal';
import { ProfileBand } from './profile/ProfileBand';
import { ProfilePicture } from './profile/ProfilePicture';
import { ShareApp } from './referrals/ShareApp';
import { useInvitation } from './referrals/useInvitation';
import { useFreshCustomer } from './useFreshCustomer';

/** The home of everything that is the customer's own. */
export function Account(screen: ScreenProps<'Account'>) {
  const customer = useCustomer();
  useTitle(strings('Profile'));
  return customer ? <CustomerPage customer={customer} {...screen} /> : <GuestPage />;
}

function CustomerPage({
  customer,
  navigation: { navigate },
}: ScreenProps<'Account'> & { customer: UserRecord }) {
  const { mobile, country_code, image, is_vip = false } = customer;
  const [isChangingLanguage, setIsChangingLanguage] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const [leave, isSigningOut] = useBusy(logOut);
  const { invite, invitation } = useInvitation();
  useFreshCustomer();

  return (
    <AccountPage
      top={
        <ProfileBand>
          <Touchable
            label={strings('edite profile')}
            onPress={() => navigate('EditeProfile')}
            style={styles.customer}
          >
            <ProfilePicture uri={image} />
            <View style={styles.texts}>
              <Text style={styles.name}>{fullName(customer)}</Text>
              {!!mobile && (
                <Text style={styles.phone}>
                  {joinParts([country_code ? `+${country_code}${mobile}` : mobile])}
                </Text>
              )}
            </View>
          </Touchable>
        </ProfileBand>
      }
    >
      <View style={styles.shortcuts}>
        <Shortcut title={strings('Orders')} icon="Orders" onPress={() => navigate('MyOrders')} />
        <Shortcut
          title={strings('my points')}
          icon="StarPoints"
          onPress={() => navigate('MyPoints')}
        />
        <Shortcut
          title={strings('edite profile')}
          icon="Settings"
          onPress={() => navigate('EditeProfile')}
        />
      </View>
      <VipBanner isVIP={is_vip} onPress={() => navigate('BeVIP')} />
      <ShareApp points={1000} onPress={invite} />
      <AccountMenu isVip={is_vip} onChangeLanguage={() => setIsChangingLanguage(true)} />
      <View style={whiteBox}>
        <MenuRow
          title="Log out"
          icon="LogOut"
          color={myColors.red}
          onPress={() => setIsLeaving(true)}
        />
      </View>
      {invitation}
      <LanguageModal isVisible={isChangingLanguage} onClose={() => setIsChangingLanguage(false)} />
      <LogoutModal
        isVisible={isLeaving}
        loading={isSigningOut}
        onPressYes={leave}
        onPressClose={() => setIsLeaving(false)}
      />
    </AccountPage>
  );
}

interface ShortcutProps {
  title: string;
  icon: string;
  onPress: () => void;
}

const Shortcut = ({ title, icon, onPress }: ShortcutProps) => (
  <Touchable onPress={onPress} style={[whiteBox, styles.shortcut]}>
    <SVG source={icon} />
    <Text style={styles.shortcutTitle}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  customer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: myfonts.SemiBold, fontSize: 18, color: myColors.black3 },
  phone: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.graynew },
  shortcuts: { flexDirection: 'row', gap: 12 },
  shortcut: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 16, paddingHorizontal: 4 },
  shortcutTitle: {
    fontFamily: myfonts.Regular,
    fontSize: 13,
    textAlign: 'center',
    color: myColors.black3,
  },
});
