import { isRTL } from '../../core/localisation/Localization';
import { HeaderSVG } from '../icons/HeaderSVG';

/** The arrow at the end of list rows and banners, which points on. */
export const BackIcon = ({ color }: { color?: string }) => (
  <HeaderSVG source={isRTL ? 'ArrowLeft' : 'ArrowRight'} color={color} />
);
