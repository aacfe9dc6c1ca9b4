import { AccessibilityInfo, type View } from 'react-native';

/** For when what was used goes away: keyboard and screen reader go on from here. */
export function moveFocus(to: View | null) {
  if (to) AccessibilityInfo.sendAccessibilityEvent(to, 'focus');
}
