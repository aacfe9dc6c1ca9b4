import { Platform } from 'react-native';

/** On iOS no text follows the system's font size; on Android all do. */
export const allowFontScaling = Platform.OS !== 'ios';

/** How far texts grow whose room can't. They go without a line height, which would grow on. */
export const inTightRoom = { maxFontSizeMultiplier: 1.2 };
