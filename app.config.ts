import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const permissions = {
  location: 'Veluno uses your location to plan from where you are and to show the stops around you.',
};

export default {
  name: 'Veluno',
  slug: 'veluno',
  scheme: 'velunoapp',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: '#ffffff',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'example.veluno.traveller' },
  ios: { bundleIdentifier: 'example.veluno.traveller', supportsTablet: false },
  web: { output: 'single', bundler: 'metro' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-secure-store',
    'expo-font',
    ['expo-location', { locationWhenInUsePermission: permissions.location }],
    // The PDF view brings a copy of a library that React Native has too.
    ['expo-build-properties', { android: { packagingOptions: { pickFirst: ['**/libc++_shared.so'] } } }],
    './plugins/withRootViewName.js',
    './plugins/withBugsnag.js',
    './plugins/withMapKey.js',
  ],
} satisfies ExpoConfig;
