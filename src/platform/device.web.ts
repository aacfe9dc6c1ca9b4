/**
 * Gives browsers fixed values under the names of the phone's module.
 */
export const deviceBrand = 'Browser';
export const deviceType = 'web';
export const systemVersion = '';
