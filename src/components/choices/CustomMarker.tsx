import { useMyColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';

/** The handle of the price slider. */
export const CustomMarker = () => (
  <SVG source="SliderMarker" color={useMyColors().textColorInWhiteBG} />
);
