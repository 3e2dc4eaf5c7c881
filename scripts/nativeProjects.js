const { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { faultsOf } = require('./nativeFaults');
const { root, runTool } = require('./setUp');

const copied = [
  'package.json',
  'app.config.ts',
  'react-native.config.js',
  'firebase.json',
  'modules',
  'plugins',
  'scripts',
  'settings.env',
  '.secrets.env',
  'src/assets/app',
];

/** The Android and iOS projects as a first build has them, and as one with all that has to be applied for. */
const builds = [
  {
    name: 'plain',
    isComplete: false,
    settings: { GOOGLE_SERVICES_JSON: '', GOOGLE_SERVICE_INFO_PLIST: '', HAS_NFC_SUPPRESSION_ENTITLEMENT: '' },
  },
  {
    name: 'complete',
    isComplete: true,
    settings: {
      GOOGLE_SERVICES_JSON: 'empty.json',
      GOOGLE_SERVICE_INFO_PLIST: 'empty.plist',
      HAS_NFC_SUPPRESSION_ENTITLEMENT: 'true',
    },
  },
];

/** Generates the projects in folders of their own, and looks in them for what would go wrong on a phone. */
async function checkNativeProjects() {
  const faults = (await Promise.all(builds.map(check))).flat();
  return { code: faults.length > 0 ? 1 : 0, output: faults.join('\n') };
}

async function check({ name, isComplete, settings }) {
  const folder = copyProject(name);
  const options = { cwd: folder, env: { CI: '1', ...settings } };
  const { code, output } = await runTool('expo', ['prebuild', '--no-install'], options);
  if (code !== 0) return [output];
  const [linked, libraryManifests] = await Promise.all([linkedLibraries(options), readLibraryManifests(options)]);
  return faultsOf({ folder, isComplete, linked, libraryManifests }).map((fault) => `${folder}: ${fault}`);
}

function copyProject(name) {
  const folder = join(root, 'build/native', name);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const path of copied) cpSync(join(root, path), join(folder, path), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  writeFileSync(join(folder, 'empty.json'), '{}');
  writeFileSync(join(folder, 'empty.plist'), '<plist version="1.0"><dict/></plist>');
  return folder;
}

/** The names of the packages and own modules that CocoaPods would take into the app. */
async function linkedLibraries(options) {
  const { dependencies, modules } = await askLinker({ android: false }, options);
  return [...Object.keys(dependencies), ...modules.map(({ packageName }) => packageName)];
}

/** Of the libraries that Gradle would take into the app, but for what it fetches from Maven. */
async function readLibraryManifests(options) {
  const { dependencies, modules } = await askLinker({ android: true }, options);
  const folders = [
    ...Object.values(dependencies).map(({ platforms }) => platforms.android.sourceDir),
    ...modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => sourceDir)),
  ];
  const manifests = folders.map((folder) => join(folder, 'src/main/AndroidManifest.xml')).filter(existsSync);
  return manifests.map((path) => readFileSync(path, 'utf8'));
}

async function askLinker({ android }, options) {
  const ask = async (command, platform) => {
    const { output } = await runTool('expo-modules-autolinking', [command, '--platform', platform, '--json'], options);
    return JSON.parse(output);
  };
  const [{ dependencies }, { modules }] = await Promise.all([
    ask('react-native-config', android ? 'android' : 'ios'),
    ask('resolve', android ? 'android' : 'apple'),
  ]);
  return { dependencies, modules };
}

module.exports = { checkNativeProjects };
