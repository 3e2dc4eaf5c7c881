const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const { readSettings } = require('../scripts/settings');

/** Android's map ends the app when its key is missing altogether; with an unknown one it stays empty. */
module.exports = function withMapKey(config) {
  return withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const apiKey = readSettings().GOOGLE_MAPS_API_KEY || 'none';
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.google.android.geo.API_KEY', apiKey);
    return project;
  });
};
