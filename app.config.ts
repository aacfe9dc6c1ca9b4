import type { ExpoConfig } from 'expo/config';

const name = 'Kalvora';
const appId = 'com.kalvora.app';

/** Where shared links lead; phones hand them to the app if the site there names it. */
const shareUrl = new URL(process.env.EXPO_PUBLIC_SHARE_URL ?? 'https://example.com/app/product/');

const facebookAppId = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '000000000000000';

const googleMapsKey = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY;

/** What only a build for customers sets. */
const servers = [
  'EXPO_PUBLIC_MEAT_SERVER_UAE',
  'EXPO_PUBLIC_MEAT_SERVER_OMAN',
  'EXPO_PUBLIC_MEAT_SERVER_SAUDI',
  'EXPO_PUBLIC_MEAT_SERVER_KUWAIT',
  'EXPO_PUBLIC_MARKET_SERVER_UAE',
  'EXPO_PUBLIC_MARKET_SERVER_OMAN',
  'EXPO_PUBLIC_MARKET_SERVER_SAUDI',
];

/** A server without an address would be the stand-in, which a phone looks for on itself. */
function checkServers() {
  if (!servers.some((name) => name in process.env)) return;
  const missing = [...servers, 'EXPO_PUBLIC_ONE_TIME_CODE_SUFFIX'].filter(
    (name) => !process.env[name],
  );
  if (missing.length > 0) throw new Error(`These settings are missing: ${missing.join(', ')}`);
}

const whyLocation = 'Find your place on the map, so that orders reach your door.';

const config = (): ExpoConfig => ({
  name,
  slug: 'kalvora',
  scheme: 'kalvora',
  version: '8.0.0',
  orientation: 'portrait',
  icon: './src/assets/app/icon.png',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  android: {
    package: appId,
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      backgroundColor: '#0A4C26',
    },
    // A backup would bring the encrypted store to a phone that lacks its key.
    allowBackup: false,
    permissions: [
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.CAMERA',
      'android.permission.CALL_PHONE',
    ],
    blockedPermissions: [
      // The project template asks to draw over other apps.
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Contacts are only read.
      'android.permission.WRITE_CONTACTS',
      // Facebook's kit asks for the advertising id. The app shows and measures no advertisements.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'android.permission.ACCESS_ADSERVICES_TOPICS',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: { scheme: 'https', host: shareUrl.host, pathPrefix: shareUrl.pathname },
      },
    ],
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './native/google-services.sample.json',
  },
  ios: {
    userInterfaceStyle: 'light',
    usesAppleSignIn: true,
    bundleIdentifier: appId,
    associatedDomains: [`applinks:${shareUrl.host}`],
    googleServicesFile:
      process.env.GOOGLE_SERVICES_PLIST ?? './native/GoogleService-Info.sample.plist',
    entitlements: { 'aps-environment': 'production' },
    infoPlist: {
      UIBackgroundModes: ['remote-notification'],
      LSApplicationQueriesSchemes: ['itms-apps', 'tel', 'whatsapp'],
      NSLocationWhenInUseUsageDescription: whyLocation,
      // Libraries name these functions, for which the store wants a reason even if nobody asks.
      NSLocationAlwaysAndWhenInUseUsageDescription: whyLocation,
      NSLocationAlwaysUsageDescription: whyLocation,
      NSMotionUsageDescription: 'Find your place on the map more exactly.',
      NSFaceIDUsageDescription: 'Keep your account on this phone to yourself.',
      NSCameraUsageDescription:
        'Take pictures for your profile and your gift cards, and pictures and videos for your ads.',
      NSPhotoLibraryUsageDescription:
        'Choose pictures for your profile and your gift cards, and pictures and videos for your ads.',
    },
  },
  plugins: [
    ['./native/withRegisteredName', name],
    ['./native/withMessageIcon', './src/assets/app/notification-icon.png'],
    './native/withOptionalTelephone',
    './native/withWhatsapp',
    './native/withCropperInsets',
    './native/withSentOnce',
    [
      'expo-build-properties',
      {
        ios: {
          enableSceneSupport: true,
          useFrameworks: 'static',
          forceStaticLinking: [
            'RNFBApp',
            'RNFBMessaging',
            'react-native-maps',
            'Google-Maps-iOS-Utils',
          ],
        },
      },
    ],
    [
      'expo-splash-screen',
      { image: './src/assets/app/splash-icon.png', imageWidth: 190, backgroundColor: '#FFFFFF' },
    ],
    'expo-secure-store',
    [
      'expo-camera',
      {
        microphonePermission: 'Record the sound of the videos for your ads.',
        barcodeScannerEnabled: false,
      },
    ],
    ['expo-contacts', { contactsPermission: 'Invite friends from your contacts.' }],
    [
      'react-native-maps',
      {
        // Without any, the app would end at its first map.
        androidGoogleMapsApiKey: googleMapsKey || 'sample',
        iosGoogleMapsApiKey: googleMapsKey,
      },
    ],
    '@react-native-google-signin/google-signin',
    [
      'react-native-fbsdk-next',
      {
        appID: facebookAppId,
        clientToken: process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN ?? 'sample',
        displayName: name,
        scheme: `fb${facebookAppId}`,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
        iosUserTrackingPermission:
          'Sign in with Facebook, which needs it. Nothing else in the app uses it.',
      },
    ],
    'expo-apple-authentication',
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
  ],
});

export default () => {
  // Not above: this file may be read before .env is.
  checkServers();
  return config();
};
