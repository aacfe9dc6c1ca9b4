/*
 * In a browser the view is an HTML element; null is ignored.
 */
import type { View } from 'react-native';

export const moveFocus = (to: View | null) => (to as unknown as HTMLElement | null)?.focus();
