import { myColors } from '../../core/theme/Theme';

/** What a back button needs of a screen's navigation. */
export interface BackNavigation {
  goBack: () => void;
}

/** The white square that all back buttons stand in. */
export const backBox = {
  width: 32,
  height: 32,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: myColors.white,
  boxShadow: '0 2px 4px rgba(0, 0, 0, 0.1)',
} as const;
