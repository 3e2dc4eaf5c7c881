const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync, statSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { gzipSync } = require('node:zlib');
const { root, runTool } = require('./setUp');
const { Unable } = require('./Unable');

const webRoot = join(root, 'build/web');
const stamp = join(root, 'build/web.inputs');
const inputs = [
  'src',
  'public',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package.json',
  'package-lock.json',
  'scripts/webApp.js',
  'tsconfig.json',
];

/**
 * Expo would else put a getter in front of every export, which makes the start a tenth slower. The price: in a
 * browser, an exported variable keeps the value that it had when its module had run.
 */
const browserBuild = { env: { EXPO_UNSTABLE_LIVE_BINDINGS: '0' } };

/**
 * The files that the first screen needs, in the order in which they run: see src/app/start/openApp.web.ts.
 * The runtime and "__common" are files of their own only when the views share code with a file that is fetched later.
 */
const firstScripts = ['__expo-metro-runtime', 'index', '__common', 'registerApp'];

/** Exports the app for the browser, unless nothing that goes into it has changed since the last time. */
async function buildWebApp() {
  const current = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === current) return;
  console.log('Building the app for the browser …');
  const { code, output } = await runTool(
    'expo',
    ['export', '--platform', 'web', '--output-dir', webRoot],
    browserBuild,
  );
  if (code !== 0) throw new Unable(`The app can’t be built:\n${output}`);
  nameFirstScripts();
  compressFiles();
  writeFileSync(stamp, current);
}

/** Expo's page runs the entry last, and leaves it to ask for the first views only then. */
function nameFirstScripts() {
  const folder = '/_expo/static/js/web';
  const files = readdirSync(join(webRoot, folder));
  const tags = firstScripts
    .flatMap((name) => files.filter((file) => file.startsWith(`${name}-`) && file.endsWith('.js')))
    .map((file) => `<script src="${folder}/${file}" defer></script>`);
  const page = join(webRoot, 'index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace(/(<script src="[^"]+" defer><\/script>)+/, tags.join('')));
}

/** The gateway sends "x.js.gz" to whoever asks for "x.js", if it stands there. */
function compressFiles() {
  const files = readdirSync(webRoot, { recursive: true }).filter((file) => /\.(html|js|ttf)$/.test(file));
  for (const path of files.map((file) => join(webRoot, file)))
    writeFileSync(`${path}.gz`, gzipSync(readFileSync(path)));
}

function fingerprint() {
  const hash = createHash('sha256');
  for (const input of inputs) addTo(hash, join(root, input));
  return hash.digest('hex');
}

function addTo(hash, path) {
  const stats = statSync(path, { throwIfNoEntry: false });
  if (!stats) return;
  if (stats.isDirectory()) for (const name of readdirSync(path).sort()) addTo(hash, join(path, name));
  else if (!/\.test\.tsx?$/.test(path)) hash.update(`${path} ${stats.size} ${stats.mtimeMs}\n`);
}

module.exports = { browserBuild, buildWebApp, webRoot };
