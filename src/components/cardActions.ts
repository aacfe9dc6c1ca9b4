import type { AccessibilityActionEvent } from 'react-native';

interface CardAction {
  label: string;
  onPress: () => void;
}

/**
 * For a card with small buttons on it: a phone's screen reader offers them as actions of the card, so
 * that a list takes it one step a card. In a browser, which has no such actions, the buttons speak.
 */
export const cardActions = (...actions: CardAction[]) => ({
  accessibilityActions: actions.map(({ label }) => ({ name: label, label })),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    actions.find(({ label }) => label === nativeEvent.actionName)?.onPress(),
});

/** For those buttons. */
export const offeredByCard = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;
