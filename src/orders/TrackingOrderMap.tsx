/*
 * Shows where the driver of an order is, above a panel with his details. TrackingOrderMap reads
 * the route and gives TrackedOrder a key, so that another order or server starts with fresh state.
 * TrackedOrder takes the position from useDriverPosition and the order from useOrder, and hands
 * the position to FollowingMap, which moves the visible region along with it. Until the order has
 * loaded, the driver and step from the route stand in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '../components/lists/Loader';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { useOrigin, useWhileHere } from '../core/requests/server';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';
import { MyPositionButton } from '../location/MyPositionButton';
import { pointOf } from '../location/pointOnMap';
import type { MapRegion, Point } from '../platform/Map';
import { currentPosition } from '../platform/position';
import { DriverPanel } from './DriverPanel';
import { followedRegion } from './followedRegion';
import { currentStep } from './orderSteps';
import { around, RouteMap } from './RouteMap';
import { useDriverPosition } from './useDriverPosition';
import { useOrder } from './useOrder';

/** The ids of steps. Only on the way may customers call the driver. */
const ON_THE_WAY = 2;
const ARRIVED = 3;

/** Follows the driver of an order. */
export function TrackingOrderMap({ route }: ScreenProps<'TrackingOrderMap'>) {
  useTitle(strings('Order details'));
  const { orderId } = route.params;
  const known = useWhileHere(route.params);
  // The page may be asked for another order while it is open, and another server knows others.
  const { server } = useOrigin();
  // A changed key makes React drop the old instance, so nothing held for one order is carried over
  // to the next. orderId stands after the spread so that the value from the route wins.
  return <TrackedOrder key={[server, orderId].join()} {...known} orderId={orderId} />;
}

/**
 * A position brings up the map even while loading is set; without one there is the loader, and
 * after that the text that tracking is not possible yet. The notice is chosen apart from this and
 * lies over whichever is shown.
 */
function TrackedOrder({
  orderId,
  address,
  driver,
  time,
  statusId,
}: ScreenProps<'TrackingOrderMap'>['route']['params']) {
  const { position, loading, isLost } = useDriverPosition(orderId);
  // Once this is there, its present step alone decides whether the driver can be called; before
  // that, statusId does. Number() turns a missing id into NaN, which equals no step.
  const { data: order } = useOrder(orderId);
  // Undefined without an order, and also for one whose steps are all marked as not done.
  const step = order && currentStep(order.status);

  // A lost driver goes before the arrival. The arrival is told in the words of the step itself,
  // and other steps give no notice.
  const notice = isLost
    ? strings('We can’t see where the driver is right now')
    : step?.id === ARRIVED && step.status;

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      <View style={styles.map}>
        {notice && (
          <Text role="status" style={[styles.notice, isLost && styles.warning]}>
            {notice}
          </Text>
        )}
        {position ? (
          <FollowingMap driver={position} address={pointOf(address)} />
        ) : loading ? (
          <Loader animationLoader closeOpacity />
        ) : (
          <NotYet />
        )}
      </View>
      <View style={styles.panel}>
        <DriverPanel
          driver={order?.driver ?? driver}
          time={time}
          canBeCalled={Number(order ? step?.id : statusId) === ON_THE_WAY}
        />
      </View>
    </SafeAreaView>
  );
}

/**
 * Keeps apart the region that the map is told to show and the one that it reports after being
 * moved, since only the second says what the customer really sees.
 */
function FollowingMap({ driver, address }: { driver: Point; address?: Point }) {
  const [region, setRegion] = useState(around(driver));
  /** Where the customer has moved the map since. */
  const [shown, setShown] = useState(region);
  // Where the driver was when the region was last checked; followedRegion needs both ends of his
  // move.
  const [followed, setFollowed] = useState(driver);
  // Both change together, so that the next move of the driver is compared with the new region even
  // if the map has not reported it yet.
  const show = (next: MapRegion) => {
    setRegion(next);
    setShown(next);
  };
  // State is set while rendering, which React allows under a condition that the update itself
  // ends: it renders again at once with followed equal to driver. The comparison is by identity,
  // so the driver's position has to stay the same object while he stands still.
  if (driver !== followed) {
    setFollowed(driver);
    const next = followedRegion(shown, followed, driver);
    // followedRegion returns the very object it was given when the map should stay, so identity is
    // enough to tell.
    if (next !== shown) show(next);
  }

  // Centres the map on the customer himself. After that, the driver's moves leave it alone unless
  // he was near its middle or drives out of it.
  const [locate, locating] = useBusy(async () => {
    try {
      show(around(await currentPosition()));
    } catch {
      showError(strings('PlaeseCheckYourLoctaionServices'));
    }
  });

  return (
    <>
      <RouteMap
        quiet
        region={region}
        onMove={setShown}
        driver={driver}
        address={address}
        pinned="driver"
      />
      <MyPositionButton locating={locating} onPress={locate} style={styles.locate} />
    </>
  );
}

const NotYet = () => (
  <View style={styles.notYet}>
    <Text numberOfLines={2} style={styles.bold}>
      {strings('You cannot track your order yet')}
    </Text>
    <Text numberOfLines={2} style={styles.bold}>
      {strings('You will be able to track your order once drive update his location')}
    </Text>
  </View>
);

/**
 * The notice lies over the map instead of taking room above it, so the map keeps its size when a
 * notice comes or goes.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  notice: {
    position: 'absolute',
    zIndex: 1,
    top: 12,
    start: 16,
    end: 16,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
    fontFamily: myfonts.Medium,
    fontSize: 14,
    textAlign: 'center',
    color: myColors.textDarkNew,
    backgroundColor: myColors.primaryLight2,
  },
  warning: { backgroundColor: myColors.notifactionYellow },
  locate: { position: 'absolute', end: 16, bottom: 16, borderRadius: 24 },
  notYet: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  bold: {
    fontFamily: myfonts.Bold,
    fontSize: 16,
    textAlign: 'center',
    color: myColors.textDarkNew,
  },
  panel: {
    backgroundColor: myColors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.12)',
  },
});
