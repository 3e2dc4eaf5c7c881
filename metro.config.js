const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');
const { checkReleaseSettings } = require('./scripts/releaseSettings');
const { bundleSettings, readReleaseSettings } = require('./scripts/settings');

bundleSettings();

const config = getDefaultConfig(__dirname);

// The log names services and sinks by their classes.
config.transformer.minifierConfig.keep_classnames = true;

config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  // Every build passes here, also those that Gradle and Xcode start.
  if (!dev && platform !== 'web' && !process.env.ALLOW_DEVELOPMENT_SETTINGS)
    checkReleaseSettings(readReleaseSettings());
  // Each module runs when it is first needed, rather than all of them before the first view.
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

// The Markdown library brings these for its editor and for coloured code; MarkdownRenderer shows neither.
const leftOut = ['prism-react-renderer', '@react-native-vector-icons/material-design-icons'];
config.resolver.resolveRequest = (context, name, platform) =>
  leftOut.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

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
