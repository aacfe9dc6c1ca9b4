import { AccessibilityInfo, type View } from 'react-native';

/**
 * A phone's screen reader goes by itself to what is not hidden from it, but doesn't say where it is then.
 */
export function takeFocus(_layer: View, label?: string) {
  if (label) AccessibilityInfo.announceForAccessibilityWithOptions(label, { queue: true });
  return () => {};
}
