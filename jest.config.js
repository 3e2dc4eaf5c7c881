process.env.TZ = 'Europe/Brussels';
// Tests talk to real servers: Expo's own fetch needs a phone.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const { transformIgnorePatterns } = require('jest-expo/jest-preset');
const { prepareSettings } = require('./scripts/settings');

prepareSettings();

// Packages that ship untranslated modules, besides those that the preset knows.
const translated = ['@noble', '@gorhom', '@ronradtke', 'lucide-react-native', 'supercluster', 'kdbush', 'yaml'];

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['<rootDir>/jest.setup.js'],
  testMatch: ['<rootDir>/{src,gateway,scripts}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${translated.join('|')}|`),
  ),
};
