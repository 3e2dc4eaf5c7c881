const { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } = require('node:fs');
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
  const linked = await linkedLibraries(options);
  return faultsOf({ folder, isComplete, linked }).map((fault) => `${folder}: ${fault}`);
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
  const ask = async (command, platform) => {
    const { output } = await runTool('expo-modules-autolinking', [command, '--platform', platform, '--json'], options);
    return JSON.parse(output);
  };
  const [{ dependencies }, { modules }] = await Promise.all([
    ask('react-native-config', 'ios'),
    ask('resolve', 'apple'),
  ]);
  return [...Object.keys(dependencies), ...modules.map(({ packageName }) => packageName)];
}

module.exports = { checkNativeProjects };
