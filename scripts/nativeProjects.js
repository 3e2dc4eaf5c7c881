const { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync } = require('node:fs');
const { join } = require('node:path');
const { root, runTool } = require('./setUp');

const folder = join(root, 'build/native');
const copied = ['package.json', 'app.config.ts', 'plugins', 'scripts', 'settings.env', '.secrets.env', 'src/assets'];
const rootViewName = '"VelunoDuzororizUre"';

/** Generates the Android and iOS projects in a folder of their own, and looks whether they start the app. */
async function generateNativeProjects() {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, 'src'), { recursive: true });
  for (const path of copied) {
    if (existsSync(join(root, path))) cpSync(join(root, path), join(folder, path), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));

  const result = await runTool('expo', ['prebuild', '--no-install'], { cwd: folder, env: { CI: '1' } });
  if (result.code !== 0) return result;
  const started = [
    'android/app/src/main/java/example/veluno/traveller/MainActivity.kt',
    'ios/Veluno/AppDelegate.swift',
  ].every((path) => readFileSync(join(folder, path), 'utf8').includes(rootViewName));
  return started ? result : { code: 1, output: `The native projects don’t start the root view ${rootViewName}` };
}

module.exports = { generateNativeProjects };
