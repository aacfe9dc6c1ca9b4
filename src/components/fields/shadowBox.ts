import { StyleSheet } from 'react-native';

import { textStyles } from '../../core/theme/textStyles';

/** The white box with a soft shadow, and what stands in it. */
export const shadowBox = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 4px rgba(182, 182, 182, 0.15)',
  },
  icon: { marginEnd: 8 },
  text: { ...textStyles.field, flex: 1, height: 48 },
});
