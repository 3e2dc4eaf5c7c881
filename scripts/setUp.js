// Runs on a machine that has nothing but Node: only built-in modules here.
const { spawn, spawnSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { Unable } = require('./Unable');

const root = join(__dirname, '..');
/** What travellers change at the gateway of `npm start` and `npm run dev`. */
const memoryFile = join(root, '.gateway-memory.json');
const offlineExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

// A signal alone ends a process without its 'exit' event, on which the commands that it started end too.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1));

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 12)) {
    throw new Unable(`Node ${process.versions.node} is too old: install version 20.12 or later`);
  }
}

/** Whether every package of the lock file stands in node_modules, in its version. */
function hasPackages() {
  const installed = join(root, 'node_modules/.package-lock.json');
  if (!existsSync(installed)) return false;
  const wanted = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8')).packages;
  const present = JSON.parse(readFileSync(installed, 'utf8')).packages;
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => path === '' || optional || present[path]?.version === version,
  );
}

async function installPackages() {
  checkNode();
  if (hasPackages()) return;
  console.log('Installing packages (a few minutes the first time) …');
  const { code, output } = await run('npm', ['install', '--no-save', '--loglevel=error']);
  if (code === 0) return;
  if (/ENOTFOUND|ECONNREFUSED|ECONNRESET|ETIMEDOUT|EAI_AGAIN|ENETUNREACH|network/i.test(output)) {
    throw new Unable('The npm registry can’t be reached: connect this machine, or set its registry with `npm config`');
  }
  throw new Unable(
    `npm install has failed: ${output.split('\n').find((line) => /error/i.test(line)) ?? `exit ${code}`}`,
  );
}

/** Runs a command to its end, with its output kept; it ends with this process. */
function run(command, args, options = {}) {
  const child = spawn(command, args, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'], ...options });
  const end = () => child.kill();
  process.once('exit', end);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => (output += chunk));
  return new Promise((resolve, reject) => {
    child.once('error', (error) => {
      reject(error.code === 'ENOENT' ? new Unable(`${command} is missing on this machine`) : error);
    });
    child.once('close', (code) => {
      process.off('exit', end);
      resolve({ code, output });
    });
  });
}

/** A command that a package of this project brings. */
function runTool(name, args, options = {}) {
  const env = { ...process.env, ...offlineExpo, ...options.env };
  return run(join(root, 'node_modules/.bin', name), args, { ...options, env });
}

/** The path of a browser for the journeys; installs Debian's where that is possible. */
async function findChromium() {
  const found = chromiumOnPath();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '-y', 'chromium'], { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
  }
  const installed = chromiumOnPath();
  if (!installed)
    throw new Unable('The journeys need Chromium: install it (Debian: apt-get install chromium) or set CHROMIUM');
  return installed;
}

function chromiumOnPath() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
    const path = spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim();
    if (path) return path;
  }
  return undefined;
}

/** Ends the process with one line for what the person can mend, and with everything for the rest. */
function endWith(error) {
  console.error(error instanceof Unable ? error.message : error);
  process.exit(1);
}

module.exports = { endWith, findChromium, installPackages, memoryFile, offlineExpo, root, runTool };
