const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * react-native-date-picker 5.0.13 names a "modules provider" that is none, and iOS raises an error over it at launch.
 * Without the entry React Native finds the module the older way.
 * https://github.com/henninghall/react-native-date-picker/issues/924
 */
module.exports = function withMendedDatePicker(config) {
  return withDangerousMod(config, [
    'ios',
    (project) => {
      dropModulesProvider(require.resolve('react-native-date-picker/package.json'));
      return project;
    },
  ]);
};

function dropModulesProvider(path) {
  const description = JSON.parse(readFileSync(path, 'utf8'));
  if (!description.codegenConfig.ios.modulesProvider) return;
  delete description.codegenConfig.ios.modulesProvider;
  // Replaced in one step: a bundler may be reading it.
  const mended = `${path}.${process.pid}`;
  writeFileSync(mended, JSON.stringify(description, null, 2));
  renameSync(mended, path);
}
