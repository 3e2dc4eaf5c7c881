const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');
const { bundleSettings } = require('./scripts/settings');

bundleSettings();

const config = getDefaultConfig(__dirname);

// Each module runs when it is first needed, rather than all of them before the first view.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// With live reload the development server hands the gateway's paths on, so that app and gateway keep one origin.
const gatewayPort = process.env.GATEWAY_PORT;
if (gatewayPort) {
  config.server.enhanceMiddleware = (middleware) => (request, response, next) =>
    /^\/(api|web)\//.test(request.url) ? passOn(request, response) : middleware(request, response, next);
}

function passOn(request, response) {
  const { method, url: path, headers } = request;
  const passed = http.request({ host: '127.0.0.1', port: gatewayPort, method, path, headers }, (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  passed.on('error', () => response.destroy());
  request.pipe(passed);
}

module.exports = config;
