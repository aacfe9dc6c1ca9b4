import { Dimensions } from 'react-native';

/** The phone for which the sizes were designed. */
const design = { width: 375, height: 812 };

const { width, height } = Dimensions.get('window');

/** A design size scaled to the width of the screen. */
export const w = (size: number) => (size * width) / design.width;

/** A design size scaled to the height of the screen. */
export const h = (size: number) => (size * height) / design.height;
