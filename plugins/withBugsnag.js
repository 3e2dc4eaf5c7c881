const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} = require('expo/config-plugins');
const { readSettings } = require('../scripts/settings');

/** Starts the crash reporter in the native projects too, so that it sees crashes from before the app's code runs. */
module.exports = function withBugsnag(config) {
  const apiKey = readSettings().BUGSNAG_API_KEY;
  if (!apiKey) return config;
  return [withKeyOnAndroid, withKeyOnIos, withStartOnAndroid, withStartOnIos].reduce(
    (made, plugin) => plugin(made, apiKey),
    config,
  );
};

function withKeyOnAndroid(config, apiKey) {
  return withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.bugsnag.android.API_KEY', apiKey);
    return project;
  });
}

function withKeyOnIos(config, apiKey) {
  return withInfoPlist(config, (project) => {
    project.modResults.bugsnag = { apiKey };
    return project;
  });
}

function withStartOnAndroid(config) {
  return withMainApplication(config, (project) => {
    insertAfter(project.modResults, /^package .*$/m, '\nimport com.bugsnag.android.Bugsnag');
    insertAfter(project.modResults, /^\s*super\.onCreate\(\)$/m, '\n    Bugsnag.start(this)');
    return project;
  });
}

function withStartOnIos(config) {
  return withAppDelegate(config, (project) => {
    insertAfter(project.modResults, /^(?:internal )?import Expo$/m, '\nimport Bugsnag');
    insertAfter(project.modResults, /didFinishLaunchingWithOptions[^{]*\{/, '\n    Bugsnag.start()');
    return project;
  });
}

function insertAfter(file, pattern, text) {
  if (!pattern.test(file.contents)) throw new Error(`The native project has no line ${pattern}`);
  file.contents = file.contents.replace(pattern, (line) => line + text);
}
