import { StyleSheet } from 'react-native';

import { textStyles } from '../../core/theme/textStyles';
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
  title: { ...textStyles.title, flex: 1 },
});
