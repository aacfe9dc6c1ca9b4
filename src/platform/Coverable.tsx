import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface CoverableProps {
  /** Something lies in front of all that is in it. */
  isCovered: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Hides from a phone's screen reader what is covered. In a browser, whatever covers it does that. */
export const Coverable = ({ isCovered, style, children }: CoverableProps) => (
  <View
    // Phones would draw this view only while it hides something, and move everything in it each time.
    collapsable={false}
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    style={style}
  >
    {children}
  </View>
);
