// Loads nothing: a test finds the native view "WebView", reads its `source` and sends it its events.
const { createElement, useImperativeHandle } = require('react');

const commands = ['goBack', 'goForward', 'reload', 'stopLoading', 'injectJavaScript', 'postMessage'];

function WebView({ ref, ...props }) {
  useImperativeHandle(ref, () => Object.fromEntries(commands.map((name) => [name, jest.fn()])), []);
  return createElement('WebView', props);
}

module.exports = { __esModule: true, default: WebView, WebView };
