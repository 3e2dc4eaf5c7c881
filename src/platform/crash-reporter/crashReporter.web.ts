import Bugsnag from '@bugsnag/browser';
import type * as Phone from './crashReporter';
import { forgetAddress } from './forgetAddress';

export const startCrashReporter: typeof Phone.startCrashReporter = (user, apiKey) => {
  if (apiKey) Bugsnag.start({ apiKey, user, onBreadcrumb: forgetAddress });
};

export const notifyCrashReporter: typeof Phone.notifyCrashReporter = (error) => {
  if (Bugsnag.isStarted()) Bugsnag.notify(error);
  else console.error('Crash report', error);
};
