/*
 * Gives the phone's brand, platform and system version, with empty text for unknowns.
 */
import { brand, osVersion } from 'expo-device';
import { Platform } from 'react-native';

export const deviceBrand = brand ?? '';
/** "android" or "ios". */
export const deviceType: string = Platform.OS;
export const systemVersion = osVersion ?? '';
