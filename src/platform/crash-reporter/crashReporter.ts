import Bugsnag from '@bugsnag/react-native';
import { forgetAddress } from './forgetAddress';

/** Without a key nothing is sent anywhere: reports go to the console. */
export function startCrashReporter(user: { id: string }, apiKey: string): void {
  if (apiKey) Bugsnag.start({ user, onBreadcrumb: forgetAddress });
}

export function notifyCrashReporter(error: Error): void {
  if (Bugsnag.isStarted()) Bugsnag.notify(error);
  else console.error('Crash report', error);
}
