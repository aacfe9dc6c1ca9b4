import { I18nManager, type NativeScrollEvent } from 'react-native';

/** How far a horizontal list is scrolled from where reading starts. Phones count from the left. */
export const scrolledFromStart = ({
  contentOffset,
  contentSize,
  layoutMeasurement,
}: NativeScrollEvent) =>
  I18nManager.isRTL
    ? contentSize.width - contentOffset.x - layoutMeasurement.width
    : contentOffset.x;
