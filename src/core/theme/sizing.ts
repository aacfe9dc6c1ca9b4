import { Dimensions } from 'react-native';

/** The phone for which the sizes were designed. */
const design = { width: 375, height: 812 };

/** The app is upright on phones, so these hold for its whole run. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

/** A design size scaled to the width of the screen. */
export const w = (size: number) => (size * screenWidth) / design.width;

/** A design size scaled to the height of the screen. */
export const h = (size: number) => (size * screenHeight) / design.height;
