/*
 * Lays the step card and the driver card over a map and opens the rating panel from the driver's
 * button. One flag, isRating, links them: it shows the panel and is passed to the map as still.
 * The data is fixed in the code, and a rating is dropped once the panel closes.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NotificationBell } from '../account/NotificationBell';
import { SVG } from '../components/icons/SVG';
import { PngImages } from '../components/PngImages';
import { isRTL, strings } from '../core/localisation/Localization';
import { useTitle } from '../core/routing/useTitle';
import { Map } from '../platform/Map';
import { DriverRateModal } from './DriverRateModal';
import { DriverStatusCard } from './DriverStatusCard';
import { StepIndicatorCard } from './StepIndicatorCard';

/**
 * Serves both as the view of the map and as the point of the second pin, so a change moves both.
 */
const region = {
  latitude: 24.3345054,
  longitude: 54.3202133,
  latitudeDelta: 0.115,
  longitudeDelta: 0.25,
};

/**
 * The ids have to differ, as the panel tells the reasons apart by them.
 */
const reasons = [
  { id: 1, title: 'منتجات مميزة' },
  { id: 2, title: 'توصيل سريع' },
];

/** How the parts of following an order go together, with sample data. */
export function FollowOrder() {
  const navigation = useNavigation();
  const [isRating, setIsRating] = useState(false);
  // Stands for both callbacks of the panel. After the thanks they run one after the other, and the
  // second call changes nothing.
  const hide = () => setIsRating(false);
  useTitle(strings('order tracking'));
  // A layout effect sets the bell before the screen is painted, so the header does not first
  // appear without it.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <NotificationBell count={5} /> });
  }, [navigation]);

  return (
    <View style={styles.page}>
      <StepIndicatorCard currentPostion={1} style={styles.steps} />
      <Map
        region={region}
        still={isRating}
        pins={[
          {
            point: { latitude: 37.78825, longitude: 54.3202133 },
            drawing: <SVG source="LocationMarker" />,
          },
          {
            point: region,
            drawing: (
              <View style={styles.disc}>
                <SVG source="LocationMarker" />
              </View>
            ),
          },
        ]}
      />
      <DriverStatusCard
        driverName={isRTL ? 'يوسف حمدان' : 'Yousef Hamdan'}
        imageUri={PngImages.imgTestUri}
        rateDriver
        onPressRate={() => setIsRating(true)}
        style={styles.driver}
      />
      <DriverRateModal isVisible={isRating} rateData={reasons} onPressRate={hide} onClose={hide} />
    </View>
  );
}

/**
 * The step card comes before the map in the tree and needs its zIndex to lie on top; the driver
 * card comes after it and does not. Using start and end instead of left and right lets the layout
 * follow the reading direction.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  steps: { position: 'absolute', zIndex: 1, top: 16, start: 16, end: 16, borderRadius: 12 },
  disc: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: 'rgba(12, 151, 0, 0.2)',
  },
  driver: { position: 'absolute', start: 16, end: 16, bottom: 24 },
});
