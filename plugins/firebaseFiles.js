const { existsSync } = require('node:fs');
const { resolve } = require('node:path');
const { readSettings } = require('../scripts/settings');

const names = ['GOOGLE_SERVICES_JSON', 'GOOGLE_SERVICE_INFO_PLIST'];

/** The two files that Firebase hands out for an app, or nothing for a build without push messages. */
function firebaseFiles() {
  const settings = readSettings();
  if (names.every((name) => !settings[name])) return undefined;
  const [android, ios] = names.map((name) => {
    const path = settings[name] && resolve(__dirname, '..', settings[name]);
    if (!existsSync(path)) throw new Error(`Firebase needs both of its files, and ${name} names none`);
    return path;
  });
  return { android, ios };
}

module.exports = { firebaseFiles };
