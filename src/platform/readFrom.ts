import { AccessibilityInfo, type View } from 'react-native';

/** Has a screen reader go on from there. */
export const readFrom = (part: View) => AccessibilityInfo.sendAccessibilityEvent(part, 'focus');
