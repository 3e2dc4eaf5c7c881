/**
 * Runs the gateway in this process and Expo as a child, which is told the gateway's port in
 * GATEWAY_PORT. Packages and settings have to be there first: tsx comes with the one, the signing
 * key with the other.
 */
const { spawn } = require('node:child_process');
const { join } = require('node:path');
const { endWith, installPackages, memoryFile, offlineExpo, root } = require('./setUp');
const { prepareSettings, readSettings } = require('./settings');

/** The gateway, and the app with live reload for browser and phone. */
async function develop() {
  await installPackages();
  prepareSettings();

  const { startGateway } = require('tsx/cjs/api').require('../gateway/server.ts', __filename);
  const gateway = await startGateway({ signingKey: readSettings().JWT_SIGNING_KEY, say: console.log, memoryFile });

  const env = { ...process.env, ...offlineExpo, GATEWAY_PORT: new URL(gateway.url).port };
  const expo = spawn(join(root, 'node_modules/.bin/expo'), ['start', ...process.argv.slice(2)], {
    cwd: root,
    env,
    stdio: 'inherit',
  });
  // Either one's end takes the other along. Expo's exit code becomes this process's own, or 0
  // where a signal ended Expo and left no code.
  expo.once('exit', (code) => process.exit(code ?? 0));
  process.once('exit', () => expo.kill());
}

develop().catch(endWith);
