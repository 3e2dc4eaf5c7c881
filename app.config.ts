import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { firebaseFiles } from './plugins/firebaseFiles';
import permissionTexts from './plugins/permissionTexts.json';
import { readSettings } from './scripts/settings';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const brandBlue = '#0863b5';
const pictures = './src/assets/app';
const firebase = firebaseFiles();
const maySuppressNfc = readSettings().HAS_NFC_SUPPRESSION_ENTITLEMENT === 'true';

/** What iOS tells the traveller when it asks for a permission. Android has its own words. */
function usageDescriptions(texts: typeof permissionTexts.en) {
  return {
    NSLocationWhenInUseUsageDescription: texts.location,
    NSMotionUsageDescription: texts.motion,
    NSCameraUsageDescription: texts.camera,
    NSPhotoLibraryUsageDescription: texts.photos,
    NSCalendarsUsageDescription: texts.calendar,
    NSCalendarsWriteOnlyAccessUsageDescription: texts.calendar,
  };
}

/** Each library would ask for all that it can do; `false` leaves a permission out. */
const facilities: Plugins = [
  ['expo-secure-store', { faceIDPermission: false }],
  [
    'expo-location',
    {
      locationAlwaysAndWhenInUsePermission: false,
      locationAlwaysPermission: false,
      isAndroidMotionActivityEnabled: true,
    },
  ],
  ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
  ['expo-image-picker', { microphonePermission: false }],
  ['expo-calendar', { writeOnlyAccess: true, remindersPermission: false }],
  // The channel of push messages stands in firebase.json: named here too, Android's manifests wouldn't merge.
  ['expo-notifications', { icon: `${pictures}/notification.png`, enableBackgroundRemoteNotifications: true }],
];

/** What libraries ask of Android and the app doesn't use. An event goes through the calendar's own screen. */
const unusedPermissions = [
  'SYSTEM_ALERT_WINDOW',
  'WRITE_SETTINGS',
  'READ_CALENDAR',
  'WRITE_CALENDAR',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'ACCESS_WIFI_STATE',
  'DOWNLOAD_WITHOUT_NOTIFICATION',
];

const pushMessages: Plugins = firebase
  ? [['@react-native-firebase/app', { ios: { disableSPM: true } }], '@react-native-firebase/messaging']
  : [];

const buildProperties = {
  // The PDF view brings a copy of a library that React Native has too.
  android: { packagingOptions: { pickFirst: ['**/libc++_shared.so'] } },
  ios: {
    // Built with the current Xcode, an app without scenes ends at launch.
    enableSceneSupport: true,
    ...(firebase && { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging'] }),
  },
};

export default {
  name: 'Veluno',
  slug: 'veluno',
  scheme: 'velunoapp',
  version,
  icon: `${pictures}/icon.png`,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: '#ffffff',
  platforms: ['android', 'ios', 'web'],
  locales: { en: { ios: usageDescriptions(permissionTexts.en) }, nl: { ios: usageDescriptions(permissionTexts.nl) } },
  android: {
    package: 'example.veluno.traveller',
    adaptiveIcon: {
      foregroundImage: `${pictures}/icon-foreground.png`,
      monochromeImage: `${pictures}/icon-foreground.png`,
      backgroundColor: brandBlue,
    },
    googleServicesFile: firebase?.android,
    permissions: ['android.permission.SCHEDULE_EXACT_ALARM'],
    blockedPermissions: unusedPermissions.map((name) => `android.permission.${name}`),
  },
  ios: {
    bundleIdentifier: 'example.veluno.traveller',
    supportsTablet: false,
    googleServicesFile: firebase?.ios,
    infoPlist: usageDescriptions(permissionTexts.en),
    entitlements: maySuppressNfc ? { 'com.apple.developer.passkit.pass-presentation-suppression': true } : {},
  },
  web: { output: 'single', bundler: 'metro' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-font',
    ['expo-splash-screen', { image: `${pictures}/splash.png`, imageWidth: 175, backgroundColor: brandBlue }],
    ['expo-localization', { supportedLocales: ['nl', 'en'] }],
    ...facilities,
    ...pushMessages,
    ['expo-build-properties', buildProperties],
    './plugins/withRootViewName.js',
    './plugins/withMendedDatePicker.js',
    './plugins/withBugsnag.js',
    './plugins/withMapKey.js',
  ],
} satisfies ExpoConfig;
