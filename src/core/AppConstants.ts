/*
 * Gathers the app's fixed names, ids and links in read-only objects; the links come from
 * `buildSettings`.
 */
import { buildSettings } from './buildSettings';

/** `name` is also the name under which the native projects start the app. */
export const AppNameConfig = { name: 'Kalvora', displayName: 'Kalvora' } as const;

/**
 * `OdhyaDepartmentId` and `DarvoClinicDepartmentId` are both 2, so a department id alone doesn't
 * tell which of them is meant.
 */
export const AppConstants = {
  APP_VERSION: '8.0',
  GiftDepartmentId: 168,
  OdhyaDepartmentId: 2,
  RestaurantDepartmentId: 169,
  donationDepartmentId: 3,
  DarvoGiftDepartmentId: 6,
  DarvoAdsDepartmentId: 1,
  DarvoClinicDepartmentId: 2,
  ThirtyMinutesDepartmentId: 232,
  UAELocation: { lat: 24.433517825316677, lng: 54.560944586992264 },
  OmanFlagURL: buildSettings.omanFlagUrl,
  GOOGLE_PLAY_LINK: buildSettings.googlePlayLink,
  APP_STORE_LINK: buildSettings.appStoreLink,
  KALVORA_SHARE_URL: buildSettings.shareUrl,
} as const;
