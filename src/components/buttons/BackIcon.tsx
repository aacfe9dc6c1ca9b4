import { isRTL } from '../../core/localisation/Localization';
import { useMyColors } from '../../core/theme/Theme';
import { HeaderSVG } from '../icons/HeaderSVG';

/** The arrow at the end of list rows and banners, which points on. */
export function BackIcon({ color }: { color?: string }) {
  const { textColorInWhiteBG } = useMyColors();
  return (
    <HeaderSVG source={isRTL ? 'ArrowLeft' : 'ArrowRight'} color={color ?? textColorInWhiteBG} />
  );
}
