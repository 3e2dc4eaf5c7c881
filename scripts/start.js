const { endWith, installPackages } = require('./setUp');
const { Unable } = require('./Unable');
const { prepareSettings, readSettings } = require('./settings');
const { buildWebApp, webRoot } = require('./webApp');

async function start() {
  await installPackages();
  prepareSettings();
  await buildWebApp();

  const { startGateway } = require('tsx/cjs/api').require('../gateway/server.ts', __filename);
  const port = Number(process.env.PORT ?? 4000);
  const gateway = await startGateway({
    signingKey: readSettings().JWT_SIGNING_KEY,
    port,
    host: process.env.HOST,
    say: console.log,
    webRoot,
  }).catch((error) => {
    if (error.code === 'EADDRINUSE') throw new Unable(`Port ${port} is taken: end what runs there, or set PORT`);
    throw error;
  });
  console.log(`Veluno runs at ${gateway.url}`);
}

start().catch(endWith);
