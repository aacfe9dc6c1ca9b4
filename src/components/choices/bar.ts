import { myColors } from '../../core/theme/Theme';

/** The white bar with a section's title, a switch or a choice in it. */
export const bar = {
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
} as const;
