const { join } = require('node:path');
const unit = require('../jest.config');

const script = '\\.[jt]sx?$';

function projectOf(platform) {
  const preset = require(`jest-expo/${platform}/jest-preset`);
  // As in the phones' bundles, the views go through the React Compiler.
  const caller = { ...preset.transform[script][1].caller, supportsReactCompiler: true };
  const translate = [join(__dirname, 'harness/translate.js'), { caller }];
  return {
    rootDir: join(__dirname, '..'),
    displayName: platform,
    preset: `jest-expo/${platform}`,
    transform: { [script]: translate, '\\.mjs$': translate },
    transformIgnorePatterns: unit.transformIgnorePatterns,
    sandboxInjectedGlobals: unit.sandboxInjectedGlobals,
    testEnvironment: '<rootDir>/walks/harness/environment.js',
    setupFiles: ['<rootDir>/jest.setup.js', '<rootDir>/walks/harness/device.js', '<rootDir>/walks/harness/engine.js'],
    modulePathIgnorePatterns: ['<rootDir>/build/'],
    // Metro takes the sources too; the translated copy holds all of React Native in its worklets.
    moduleNameMapper: { '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src' },
    testMatch: ['<rootDir>/walks/*.walk.ts'],
  };
}

// The first walk on a machine translates the whole app. None ends it, so its timers would keep Jest waiting.
module.exports = { projects: ['ios', 'android'].map(projectOf), testTimeout: 400_000, forceExit: true };
