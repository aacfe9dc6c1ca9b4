/*
 * Puts together two answers: a feed with the slider and the running orders, and a zone with the
 * shops for a saved address. The address decides which of them are asked for, and the zone decides
 * between shops, a loading state and a notice. Without a saved address a button leads to choosing
 * one, or to the login prompt for guests. What belongs to an address lives in an inner component,
 * which is replaced when the address changes.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../auth/customer';
import { ShopCardThiryMin } from '../catalogue/ShopCardThiryMin';
import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { CardRow } from '../components/lists/CardRow';
import { Text } from '../components/Text';
import { useNewAddressData, useSelectedAddress } from '../core/AppSettings';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { useOnReturn } from '../core/routing/useOnReturn';
import { myfonts } from '../core/theme/myfonts';
import type { Address } from '../location/records';
import { HomeLoading } from './HomeLoading';
import { HomePage } from './HomePage';
import type { SectionHomeProps } from './KalvoraHome';
import { NavigationBar } from './NavigationBar';
import type { ThirtyMinSection } from './records';
import { RunningOrder } from './RunningOrder';
import { Slider } from './Slider';
import { ThirtyMinApi } from './ThirtyMinApi';
import { useChangeDelivery } from './useChangeDelivery';
import { useHomeAnswer } from './useHomeAnswer';
import { usePushRouting } from './usePushRouting';

/**
 * Taken out once at module level, so the hooks get the same functions on each render.
 */
const { getHomeData, getHomeSectionsData } = ThirtyMinApi;

/** The home of what is delivered within 30 minutes. Another address begins it anew. */
export function MinutesHome(home: SectionHomeProps) {
  usePushRouting(home.setLoginModal);
  const address = useSelectedAddress();
  // A new id gives React a new key, so HomeAt is mounted afresh and its state for the former
  // address is dropped.
  return <HomeAt key={address?.id} address={address} {...home} />;
}

/**
 * The default steps in when no address is selected: id, lat and lng are then undefined, and the
 * address counts as not saved.
 */
function HomeAt({
  address = {},
  setLoginModal,
}: SectionHomeProps & { address?: Partial<Address> }) {
  const { id, lat, lng } = address;
  const pointOnMap = useNewAddressData();

  // A saved address or a point on the map is enough for the feed; with neither, no request is
  // passed on.
  const feed = useAnswer(id || pointOnMap ? getHomeData : undefined);
  useOnReturn(feed.reload);
  // Only of a saved address does the server know what delivers there.
  const isSaved = !!id && !!lat && !!lng;
  const zone = useHomeAnswer(isSaved ? getHomeSectionsData : undefined, { id, lat, lng });

  const sections = zone.data ?? [];
  // every() is true for an empty list, so the length is tested as well; otherwise Soon would show
  // before the zone has answered. Two sections without a single shop give Soon, which hides the
  // slider and the running orders; one shop in either of them is enough to keep both.
  const isSoon = sections.length > 0 && sections.every(({ shops }) => !shops.length);

  return (
    <HomePage>
      <NavigationBar />
      {feed.data && !isSoon && <Slider enableIndicator data={feed.data.slider} />}
      {!isSoon &&
        feed.data?.thirty_min.map((order) => <RunningOrder key={order.id} order={order} />)}
      {!isSaved && <NoAddress setLoginModal={setLoginModal} />}
      {isSaved && !zone.data && <HomeLoading answer={zone} />}
      {isSoon && <Soon />}
      {sections.map((section) => (
        <ShopRow key={section.id} section={section} />
      ))}
    </HomePage>
  );
}

function ShopRow({ section }: { section: ThirtyMinSection }) {
  const { navigate } = useNavigation();
  return (
    <CardRow
      title={section.name}
      onPressAll={() => navigate('CategoryPage', { department: section, is_thirty_min: 1 })}
      data={section.shops}
      renderItem={(shop) => <ShopCardThiryMin shop={shop} />}
    />
  );
}

/** No shop delivers to the address yet. */
const Soon = () => (
  <View style={styles.notice}>
    <SVG source="ThirtyMinutesOrderDetails" width={144} height={114} />
    <Text role="heading" style={styles.title}>
      {strings('Soon')}
    </Text>
    <Text style={styles.text}>{strings('Shops will be able to deliver to your location')}</Text>
  </View>
);

/** Only customers have saved addresses. */
function NoAddress({ setLoginModal }: SectionHomeProps) {
  const changeDelivery = useChangeDelivery();
  const isSignedIn = !!useCustomer();
  return (
    <View style={styles.notice}>
      <SVG source="ThirtyMinutesOrderDetails" width={144} height={114} />
      <Text style={styles.text}>{strings('choose_address')}</Text>
      <CustomButton
        title={strings('Delivery Address')}
        onPress={isSignedIn ? changeDelivery : () => setLoginModal(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, paddingVertical: 48, paddingHorizontal: 24 },
  title: { fontFamily: myfonts.SemiBold, fontSize: 22, color: '#171717' },
  text: { fontFamily: myfonts.Regular, fontSize: 16, textAlign: 'center', color: '#404040' },
});
