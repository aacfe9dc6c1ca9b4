import { brand } from 'expo-device';

export const deviceBrand = brand ?? '';
