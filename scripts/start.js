/**
 * Builds the web app and serves it from the gateway, in one process. The order matters: packages
 * before anything that needs them, settings before the build and the signing key, and the build
 * before the gateway that is given its folder.
 */
const { endWith, installPackages, memoryFile } = require('./setUp');
const { Unable } = require('./Unable');
const { prepareSettings, readSettings } = require('./settings');
const { buildWebApp, webRoot } = require('./webApp');

async function start() {
  await installPackages();
  prepareSettings();
  await buildWebApp();

  // tsx lets plain Node load the gateway's TypeScript. It is required inside the function because
  // installPackages may only just have brought it.
  const requireTypeScript = (path) => require('tsx/cjs/api').require(path, __filename);
  const { startGateway } = requireTypeScript('../gateway/server.ts');
  const port = Number(process.env.PORT ?? 4000);
  const gateway = await startGateway({
    signingKey: readSettings().JWT_SIGNING_KEY,
    port,
    host: process.env.HOST,
    say: console.log,
    webRoot,
    memoryFile,
  }).catch((error) => {
    // A taken port is something the person can mend, so it becomes an Unable, which endWith prints
    // as one line; other errors keep their stack.
    if (error.code === 'EADDRINUSE') throw new Unable(`Port ${port} is taken: end what runs there, or set PORT`);
    throw error;
  });
  console.log(`Veluno runs at ${gateway.url}`);
  // The city and its ground take a second each, which the first question and the first map would wait for.
  requireTypeScript('../gateway/map-ground/mapGroundOffice.ts').theGround();
}

start().catch(endWith);
