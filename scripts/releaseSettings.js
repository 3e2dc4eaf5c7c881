/**
 * Stops a release build for phones whose settings can't work there. Each demand joins a form to
 * the settings that must have it, and the faults of all demands go into one error.
 */
const { Unable } = require('./Unable');

/** A release has no development server to complete an address, and phones refuse it plain http. */
const demands = [
  {
    kind: 'a full https address',
    form: /^https:\/\/[^/]/,
    names: ['API_BASE_URL', 'MIJN_VELUNO_URL', 'OVPAY_WEBSHOP_URL', 'VELUNO_WEB_SITE_URL', 'WAIT_WEBVIEW_URL'],
  },
  { kind: 'a full address', form: /^[a-z][\w+.-]*:/i, names: ['APP_STORE_URL', 'PLAY_STORE_URL'] },
  { kind: 'the operator’s key', form: /./, names: ['JWT_SIGNING_KEY'] },
  { kind: 'info, warn, error, fatal or none', form: /^(info|warn|error|fatal|none)$/, names: ['CONSOLE_LOG_LEVEL'] },
];

/**
 * Expects a text for each name, empty where nothing is set. The message names settings but leaves
 * out their values, as one is a key.
 */
function checkReleaseSettings(settings) {
  // A demand that is met gives an empty list, which flatMap drops.
  const faults = demands.flatMap(({ kind, form, names }) => {
    const wrong = names.filter((name) => !form.test(settings[name]));
    return wrong.length > 0 ? `${kind} in ${wrong.join(', ')}` : [];
  });
  if (faults.length === 0) return;
  throw new Unable(`A release build for phones needs ${faults.join('; ')} (see settings.env)`);
}

module.exports = { checkReleaseSettings };
