/*
 * Settles the servers, keys and links of a build once, when the module loads. Each entry takes its
 * environment variable first and otherwise the value written beside it, often a path under the
 * imported origin. `??` steps in only for a variable that isn't set, so an empty one stays empty;
 * `googleIosClientId` uses `||` to turn that into `undefined` as well. The names of the servers
 * are also the keys that `countryRules` refers to, so a name changed here has to change there.
 */
import { standInOrigin } from '../platform/standInOrigin';

const standInHost = standInOrigin.split('//')[1];

/**
 * What differs from build to build; .env.example explains each setting. The bundler replaces every
 * process.env.EXPO_PUBLIC_… by its value, so each must be written out.
 */
export const buildSettings = {
  meatServers: {
    uae: process.env.EXPO_PUBLIC_MEAT_SERVER_UAE ?? `${standInOrigin}/meat/uae/api/`,
    oman: process.env.EXPO_PUBLIC_MEAT_SERVER_OMAN ?? `${standInOrigin}/meat/oman/api/`,
    saudi: process.env.EXPO_PUBLIC_MEAT_SERVER_SAUDI ?? `${standInOrigin}/meat/saudi/api/`,
    kuwait: process.env.EXPO_PUBLIC_MEAT_SERVER_KUWAIT ?? `${standInOrigin}/meat/kuwait/api/`,
  },
  marketServers: {
    uae: process.env.EXPO_PUBLIC_MARKET_SERVER_UAE ?? `${standInOrigin}/market/uae/api/`,
    oman: process.env.EXPO_PUBLIC_MARKET_SERVER_OMAN ?? `${standInOrigin}/market/oman/api/`,
    saudi: process.env.EXPO_PUBLIC_MARKET_SERVER_SAUDI ?? `${standInOrigin}/market/saudi/api/`,
  },
  oneTimeCodeSuffix: process.env.EXPO_PUBLIC_ONE_TIME_CODE_SUFFIX ?? 'kalvora',

  taxNumber: process.env.EXPO_PUBLIC_TAX_NUMBER ?? '100000000000003',

  tabbyPublicKey:
    process.env.EXPO_PUBLIC_TABBY_PUBLIC_KEY ?? 'pk_test_00000000-0000-0000-0000-000000000000',
  tabbyMerchantCode: process.env.EXPO_PUBLIC_TABBY_MERCHANT_CODE ?? 'kalvora',
  googleMapsKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY ?? '',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '',
  // Without it the kit reads the one in its own file.
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || undefined,
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  facebookClientToken: process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN ?? '',

  googlePlayLink:
    process.env.EXPO_PUBLIC_GOOGLE_PLAY_LINK ??
    'https://play.google.com/store/apps/details?id=com.kalvora.app',
  appStoreLink:
    process.env.EXPO_PUBLIC_APP_STORE_LINK ?? 'itms-apps://apps.apple.com/app/id0000000000',
  shareUrl: process.env.EXPO_PUBLIC_SHARE_URL ?? `${standInOrigin}/app/product/`,
  liveChatUrl: process.env.EXPO_PUBLIC_LIVE_CHAT_URL ?? `${standInOrigin}/pages/live-chat`,
  appleMapsUrl: process.env.EXPO_PUBLIC_APPLE_MAPS_URL ?? 'https://maps.apple.com/',
  googleMapsUrl: process.env.EXPO_PUBLIC_GOOGLE_MAPS_URL ?? 'https://maps.google.com/',
  videoMobileHost: process.env.EXPO_PUBLIC_VIDEO_MOBILE_HOST ?? `${standInHost}/m-videos`,
  videoDesktopHost: process.env.EXPO_PUBLIC_VIDEO_DESKTOP_HOST ?? `${standInHost}/videos`,

  uaeFlagUrl: process.env.EXPO_PUBLIC_UAE_FLAG_URL ?? `${standInOrigin}/pictures/flags/uae.png`,
  omanFlagUrl: process.env.EXPO_PUBLIC_OMAN_FLAG_URL ?? `${standInOrigin}/pictures/flags/oman.png`,
  placeholderPictureUrl:
    process.env.EXPO_PUBLIC_PLACEHOLDER_PICTURE_URL ?? `${standInOrigin}/pictures/sheep.png`,
};
