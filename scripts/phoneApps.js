const { runTool } = require('./setUp');

/** What is built here is checked and measured, never installed, so it may keep the development settings. */
const phoneBuild = { env: { ALLOW_DEVELOPMENT_SETTINGS: '1' } };

/** The code and pictures of both phones' release builds. */
function exportForPhones() {
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  return runTool('expo', ['export', ...platforms, '--output-dir', 'build/phones'], phoneBuild);
}

module.exports = { exportForPhones, phoneBuild };
