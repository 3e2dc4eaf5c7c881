const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const name = 'VelunoDuzororizUre';

/** The native projects start the root view by the name under which the app registers it. */
module.exports = function withRootViewName(config) {
  const onAndroid = withMainActivity(config, (project) => {
    replace(project.modResults, /(getMainComponentName\(\): String = )"main"/, `$1"${name}"`);
    return project;
  });
  return withAppDelegate(onAndroid, (project) => {
    // The scene starts the view, and asks the app delegate for its name.
    const property = `  var reactNativeFactoryModuleName: String { "${name}" }`;
    replace(project.modResults, /^ {2}var reactNativeFactory: RCTReactNativeFactory\?$/m, `$&\n${property}`);
    return project;
  });
};

function replace(file, pattern, replacement) {
  if (file.contents.includes(`"${name}"`)) return;
  if (!pattern.test(file.contents)) throw new Error(`The native project has no line ${pattern}`);
  file.contents = file.contents.replace(pattern, replacement);
}
