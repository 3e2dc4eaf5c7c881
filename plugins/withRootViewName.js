const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const name = 'VelunoDuzororizUre';

/** The native projects start the root view by the name under which the app registers it. */
module.exports = function withRootViewName(config) {
  const onAndroid = withMainActivity(config, (project) => {
    project.modResults.contents = rename(project.modResults.contents, /(getMainComponentName\(\): String = )"main"/);
    return project;
  });
  return withAppDelegate(onAndroid, (project) => {
    project.modResults.contents = rename(project.modResults.contents, /(withModuleName: )"main"/);
    return project;
  });
};

function rename(source, pattern) {
  if (!pattern.test(source)) throw new Error(`The native project no longer names its root view as ${pattern}`);
  return source.replace(pattern, `$1"${name}"`);
}
