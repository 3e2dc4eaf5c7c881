const { runTool } = require('./setUp');

/** The code and pictures of both phones' release builds, to check and measure: it keeps the development addresses. */
function exportForPhones(folder, options = {}) {
  const args = ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', folder];
  return runTool('expo', args, { ...options, env: { ALLOW_DEVELOPMENT_ADDRESSES: '1' } });
}

module.exports = { exportForPhones };
