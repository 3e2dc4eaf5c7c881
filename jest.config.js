process.env.TZ = 'Europe/Brussels';
// Tests talk to real servers: Expo's own fetch needs a phone.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const { transform, transformIgnorePatterns } = require('jest-expo/jest-preset');
const { prepareSettings } = require('./scripts/settings');

prepareSettings();

// Packages that ship untranslated modules, besides those that the preset knows.
const translated = [
  '@noble',
  '@gorhom',
  '@ronradtke',
  'lucide-react-native',
  'supercluster',
  'kdbush',
  'yaml',
  'immer',
  'react-redux',
];

module.exports = {
  preset: 'jest-expo',
  // Ends a test that hangs, not one that a busy machine slows down.
  testTimeout: 120_000,
  // Looked up from within a test's sandbox, Math makes calculating three times slower.
  sandboxInjectedGlobals: ['Math'],
  transform: { '\\.mjs$': transform['\\.[jt]sx?$'] },
  setupFiles: ['<rootDir>/jest.setup.js'],
  testMatch: ['<rootDir>/{src,gateway,scripts}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${translated.join('|')}|`),
  ),
};
