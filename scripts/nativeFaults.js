/**
 * Searches generated Android and iOS projects as plain text, without building them, and returns a
 * sentence for each thing amiss; an empty list means that nothing was found. Most of it is a table
 * of demands, of which the unmet ones are reported. Permissions are compared apart from that:
 * Android's with a fixed list, those of iOS with the texts in English and Dutch.
 */
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/**
 * The double quotes are part of the text, so the name is found only as a whole string literal.
 */
const rootViewName = '"VelunoDuzororizUre"';
const android = 'android/app/src/main';
const ios = 'ios/Veluno';

/**
 * The last parts of the permission names, as unusedPermissions cuts them out. A permission outside
 * this list is reported, so one that the app starts to use has to be entered here.
 */
const usedOnAndroid = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACTIVITY_RECOGNITION',
  'CAMERA',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_EXTERNAL_STORAGE',
  'RECEIVE_BOOT_COMPLETED',
  'SCHEDULE_EXACT_ALARM',
  'VIBRATE',
  'WAKE_LOCK',
  'WRITE_EXTERNAL_STORAGE',
];

/** What is wrong with the generated projects in a folder, a sentence each. */
function faultsOf({ folder, isComplete, linked, libraryManifests }) {
  const has = (path) => existsSync(join(folder, path));
  // A missing file reads as empty, so that a text demanded of it counts as absent and is reported,
  // where reading it would throw.
  const read = (path) => (has(path) ? readFileSync(join(folder, path), 'utf8') : '');
  const holds = (path, text) => read(path).includes(text);

  // Each key has to complete the sentence "it is not so that …". The demands compared with
  // isComplete fail both ways: Firebase in a plain build is as wrong as a complete build without
  // it.
  const demands = {
    'Android starts the root view': holds(`${android}/java/example/veluno/traveller/MainActivity.kt`, rootViewName),
    'iOS starts the root view': holds(`${ios}/AppDelegate.swift`, `FactoryModuleName: String { ${rootViewName} }`),
    'iOS has scenes': holds(`${ios}/Info.plist`, 'UIApplicationSceneManifest'),
    'Android has its icon': has(`${android}/res/mipmap-xxhdpi/ic_launcher_monochrome.webp`),
    'iOS has its icon': holdsPicture(join(folder, ios, 'Images.xcassets/AppIcon.appiconset/App-Icon-1024x1024@1x.png')),
    'Android has its splash screen': holds(`${android}/res/values/styles.xml`, 'windowSplashScreenAnimatedIcon'),
    'iOS has its splash screen': has(`${ios}/Images.xcassets/SplashScreenLogo.imageset/image.png`),
    'the date picker names no provider': !holds(
      'node_modules/react-native-date-picker/package.json',
      'modulesProvider',
    ),
    'NFC suppression is linked': linked.includes('pass-kit-suppression'),
    'no icon font is linked': !linked.some((name) => name.includes('vector-icons')),
    'the entitlement follows its setting': holds(`${ios}/Veluno.entitlements`, 'suppression') === isComplete,
    'Firebase is linked with its files only': linked.includes('@react-native-firebase/messaging') === isComplete,
    'iOS starts Firebase with its files only':
      holds(`${ios}/AppDelegate.swift`, 'FirebaseApp.configure') === isComplete,
    'Android has Firebase with its files only': holds('android/app/build.gradle', 'google-services') === isComplete,
  };
  const unmet = Object.keys(demands).filter((demand) => !demands[demand]);
  return [
    ...unmet.map((demand) => `it is not so that ${demand}`),
    ...unusedPermissions(read(`${android}/AndroidManifest.xml`), libraryManifests).map(
      (name) => `Android asks for ${name}`,
    ),
    ...['en', 'nl'].flatMap((language) =>
      permissionsWithoutText(
        read(`${ios}/Info.plist`),
        read(`${ios}/Supporting/${language}.lproj/InfoPlist.strings`),
      ).map((name) => `iOS asks for ${name} without a text of ours in "${language}"`),
    ),
  ];
}

/** Without an icon Expo draws a white square, which packs into a few kilobytes. */
function holdsPicture(path) {
  return existsSync(path) && readFileSync(path).length > 10_000;
}

/** As Gradle merges the manifests: what a library asks for, the app asks for too, unless its own manifest removes it. */
function unusedPermissions(ownManifest, libraryManifests) {
  // Each match holds the whole element and the part of the name after its last dot:
  // android.permission.CAMERA gives CAMERA. The element is kept because the next step looks in it
  // for the removal mark.
  const asked = [ownManifest, ...libraryManifests].flatMap((manifest) => [
    ...manifest.matchAll(/<uses-permission\s[^>]*android:name="[\w.]+\.(\w+)"[^>]*>/g),
  ]);
  const removed = asked.filter(([element]) => element.includes('tools:node="remove"')).map(([, name]) => name);
  const names = new Set(asked.map(([, name]) => name));
  return [...names].filter((name) => !removed.includes(name) && !usedOnAndroid.includes(name));
}

/**
 * A key such as NSCameraUsageDescription has its text when that name occurs anywhere in the
 * strings file of the language.
 */
function permissionsWithoutText(infoPlist, texts) {
  const names = infoPlist.match(/NS\w+UsageDescription/g) ?? [];
  // The development build's own, which a release build takes out.
  return names.filter((name) => name !== 'NSLocalNetworkUsageDescription' && !texts.includes(name));
}

module.exports = { faultsOf };
