import type { Client } from '@bugsnag/browser';
import type * as Phone from './crashReporter';
import { type Mask, maskingCallbacks } from './maskingCallbacks';

let reporter: Promise<Client> | undefined;
let maskForConsole: Mask = (error) => error;

/** The reporter's code is loaded only where there is a key for it. */
export const startCrashReporter: typeof Phone.startCrashReporter = (user, apiKey, mask) => {
  maskForConsole = mask;
  if (!apiKey) return;
  reporter = import('@bugsnag/browser').then(({ default: Bugsnag }) =>
    Bugsnag.start({ apiKey, user, ...maskingCallbacks(mask) }),
  );
  reporter.catch((error) => console.error('The crash reporter doesn’t start', error));
};

export const notifyCrashReporter: typeof Phone.notifyCrashReporter = (error) => {
  const toConsole = () => console.error('Crash report', maskForConsole(error));
  if (reporter) reporter.then((client) => client.notify(error)).catch(toConsole);
  else toConsole();
};
