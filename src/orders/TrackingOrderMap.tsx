import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '../components/lists/Loader';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import type { ScreenProps } from '../core/routes';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';
import { useAnswer } from '../core/useAnswer';
import { useBusy } from '../core/useBusy';
import { useTitle } from '../core/useTitle';
import { MyPositionButton } from '../location/MyPositionButton';
import { pointOf } from '../location/pointOnMap';
import type { Point } from '../platform/Map';
import { currentPosition } from '../platform/position';
import { DriverPanel } from './DriverPanel';
import { getOrder } from './orderRequests';
import { currentStep } from './orderSteps';
import { around, RouteMap } from './RouteMap';
import { useDriverPosition } from './useDriverPosition';

/** The step at which customers may call the driver. */
const ON_THE_WAY = 2;

/** Follows the driver of an order. */
export function TrackingOrderMap({ route }: ScreenProps<'TrackingOrderMap'>) {
  useTitle(strings('Order details'));
  // The page may be asked for another order while it is open.
  return <TrackedOrder key={route.params.orderId} {...route.params} />;
}

function TrackedOrder({
  orderId,
  address,
  driver,
  time,
  statusId,
}: ScreenProps<'TrackingOrderMap'>['route']['params']) {
  const { position, loading, isLost } = useDriverPosition(orderId);
  // He may have set out since the page was opened.
  const isKnown = !!driver && Number(statusId) === ON_THE_WAY;
  const { data: order } = useAnswer(position && !isKnown ? getOrder : undefined, orderId);
  const step = order ? currentStep(order.status)?.id : statusId;

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      <View style={styles.map}>
        {isLost && (
          <Text role="status" style={styles.notice}>
            {strings('We can’t see where the driver is right now')}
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
          canBeCalled={Number(step) === ON_THE_WAY}
        />
      </View>
    </SafeAreaView>
  );
}

/** Stays where the customer has moved it until the driver moves. */
function FollowingMap({ driver, address }: { driver: Point; address?: Point }) {
  const [region, setRegion] = useState(around(driver));
  const [followed, setFollowed] = useState(driver);
  if (driver !== followed) {
    setFollowed(driver);
    setRegion(around(driver));
  }

  const [locate, locating] = useBusy(async () => {
    try {
      setRegion(around(await currentPosition()));
    } catch {
      showError(strings('PlaeseCheckYourLoctaionServices'));
    }
  });

  return (
    <>
      <RouteMap quiet region={region} driver={driver} address={address} pinned="driver" />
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
    backgroundColor: myColors.notifactionYellow,
  },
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
