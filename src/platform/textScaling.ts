import { Platform } from 'react-native';

/** On iOS no text follows the system's font size; on Android all do. */
export const allowFontScaling = Platform.OS !== 'ios';
