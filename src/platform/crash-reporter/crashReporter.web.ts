import type { Client } from '@bugsnag/browser';
import type * as Phone from './crashReporter';
import { forgetAddress } from './forgetAddress';

let reporter: Promise<Client> | undefined;

/** The reporter's code is loaded only where there is a key for it. */
export const startCrashReporter: typeof Phone.startCrashReporter = (user, apiKey) => {
  if (!apiKey) return;
  reporter = import('@bugsnag/browser').then(({ default: Bugsnag }) =>
    Bugsnag.start({ apiKey, user, onBreadcrumb: forgetAddress }),
  );
  reporter.catch((error) => console.error('The crash reporter doesn’t start', error));
};

export const notifyCrashReporter: typeof Phone.notifyCrashReporter = (error) => {
  if (reporter) reporter.then((client) => client.notify(error)).catch(() => console.error('Crash report', error));
  else console.error('Crash report', error);
};
