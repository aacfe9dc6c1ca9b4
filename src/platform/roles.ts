import { Platform } from 'react-native';

export interface SliderValue {
  now: number;
  min: number;
  max: number;
  /** What the value stands for. */
  text?: string;
}

/** An iPhone's screen reader says nothing of a tab. */
export const tabRole = Platform.OS === 'ios' ? 'button' : 'tab';

/** What makes a view a slider. Phones would say per cents for its numbers. */
export const asSlider = ({ text }: SliderValue) =>
  ({ accessibilityRole: 'adjustable', accessibilityValue: { text } }) as const;
