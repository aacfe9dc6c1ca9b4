import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';

/** The white bar with a section's title, a switch or a choice in it. */
export const barStyles = StyleSheet.create({
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  /** What belongs to it stands below. */
  expanded: { borderColor: '#749C84' },
  title: { flex: 1, fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
});
