import { myColors } from '../../core/theme/Theme';

/** The round white ground of the smallest icons. */
export const disc = {
  width: 24,
  height: 24,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 12,
  backgroundColor: myColors.white,
  boxShadow: '0 1px 3px rgba(26, 26, 26, 0.16)',
} as const;
