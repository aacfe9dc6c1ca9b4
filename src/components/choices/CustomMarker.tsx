import { SVG } from '../icons/SVG';

/** The handle of the price slider. */
export const CustomMarker = () => <SVG source="SliderMarker" />;
