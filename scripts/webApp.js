const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync, statSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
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
  'package-lock.json',
  'tsconfig.json',
];

/** Exports the app for the browser, unless nothing that goes into it has changed since the last time. */
async function buildWebApp() {
  const current = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === current) return;
  console.log('Building the app for the browser …');
  const { code, output } = await runTool('expo', ['export', '--platform', 'web', '--output-dir', webRoot]);
  if (code !== 0) throw new Unable(`The app can’t be built:\n${output}`);
  writeFileSync(stamp, current);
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

module.exports = { buildWebApp, webRoot };
