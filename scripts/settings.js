// Plain JavaScript: Metro, Jest and the start script read it before anything is translated or installed.
const { randomBytes } = require('node:crypto');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');
const { Unable } = require('./Unable');

const root = join(__dirname, '..');
const documented = join(root, 'settings.env');
const secrets = join(root, '.secrets.env');
const bundled = join(root, 'src/app/configuration/buildSettings.json');

const required = [
  'API_BASE_URL',
  'APP_STORE_URL',
  'PLAY_STORE_URL',
  'JWT_SIGNING_KEY',
  'MIJN_VELUNO_URL',
  'OVPAY_WEBSHOP_URL',
  'CONSOLE_LOG_LEVEL',
  'VELUNO_WEB_SITE_URL',
  'WAIT_WEBVIEW_URL',
  'GITLAB_FEATURE_FLAG_SUFFIX',
];
const optional = [
  'BUGSNAG_API_KEY',
  'GOOGLE_MAPS_API_KEY',
  'GOOGLE_SERVICES_JSON',
  'GOOGLE_SERVICE_INFO_PLIST',
  'HAS_NFC_SUPPRESSION_ENTITLEMENT',
  'STAND_IN_POSITION',
];

/** Letters and digits only. */
function randomText(length) {
  const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
  const usable = [...randomBytes(length * 2)].filter((byte) => byte < 248);
  const text = usable.map((byte) => letters[byte % letters.length]).join('');
  return text.length < length ? text + randomText(length - text.length) : text.slice(0, length);
}

function makeSecrets() {
  const content = [
    '# Made at the first start, for this machine only. Gateway and app both read it.',
    `JWT_SIGNING_KEY=${randomText(128)}`,
    `WAIT_WEBVIEW_URL=/web/waiting?token=1%7C${randomText(40)}`,
    '',
  ].join('\n');
  writeFileSync(secrets, content, { mode: 0o600 });
}

const readDocumented = () => parseEnv(readFileSync(documented, 'utf8'));

/**
 * What the environment says goes first; what nobody has set is empty.
 * @returns {Record<string, string>}
 */
function select(written) {
  return Object.fromEntries([...required, ...optional].map((name) => [name, process.env[name] ?? written[name] ?? '']));
}

/** For the stores: without this machine's secrets, which no gateway of the operator knows. */
const readReleaseSettings = () => select(readDocumented());

function readSettings() {
  const settings = select({ ...readDocumented(), ...readSecrets() });
  const missing = required.filter((name) => !settings[name]);
  if (missing.length > 0) throw new Unable(`Missing setting: ${missing.join(', ')} (see settings.env)`);
  if (!settings.API_BASE_URL.startsWith('/')) settings.STAND_IN_POSITION = '';
  return settings;
}

/** A setting that stays out of the app. */
function readGatewaySetting(name) {
  const value = process.env[name] ?? readDocumented()[name];
  if (!value) throw new Unable(`Missing setting: ${name} (see settings.env)`);
  return value;
}

function readSecrets() {
  return existsSync(secrets) ? parseEnv(readFileSync(secrets, 'utf8')) : {};
}

/** Puts the settings where the app's code imports them. Leaves the file alone when nothing has changed. */
function bundleSettings() {
  const content = `${JSON.stringify(readSettings(), null, 2)}\n`;
  if (!existsSync(bundled) || readFileSync(bundled, 'utf8') !== content) writeFileSync(bundled, content);
}

/** For development: makes the secrets where there are none yet. A build for the stores is given its own. */
function prepareSettings() {
  if (!existsSync(secrets)) makeSecrets();
  bundleSettings();
}

module.exports = { readSettings, readReleaseSettings, readGatewaySetting, bundleSettings, prepareSettings };
