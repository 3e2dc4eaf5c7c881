const { Unable } = require('./Unable');

const addresses = ['API_BASE_URL', 'MIJN_VELUNO_URL', 'OVPAY_WEBSHOP_URL', 'VELUNO_WEB_SITE_URL', 'WAIT_WEBVIEW_URL'];

/** A release build has no development server to complete an address, and phones refuse it plain http. */
function checkReleaseAddresses(settings) {
  const wrong = addresses.filter((name) => !/^https:\/\/[^/]/.test(settings[name]));
  if (wrong.length === 0) return;
  throw new Unable(`A release build for phones needs a full https address in ${wrong.join(', ')} (see settings.env)`);
}

module.exports = { checkReleaseAddresses };
