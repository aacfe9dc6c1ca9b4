import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';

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
  text: { flex: 1, height: 48, fontFamily: myfonts.Regular, fontSize: 16 },
});
