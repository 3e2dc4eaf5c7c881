import Bugsnag from '@bugsnag/react-native';
import { type Mask, maskingCallbacks } from './maskingCallbacks';

let maskForConsole: Mask = (error) => error;

/** Without a key nothing is sent anywhere: reports go to the console. */
export function startCrashReporter(user: { id: string }, apiKey: string, mask: Mask): void {
  maskForConsole = mask;
  if (apiKey) Bugsnag.start({ user, ...maskingCallbacks(mask) });
}

export function notifyCrashReporter(error: Error): void {
  if (Bugsnag.isStarted()) Bugsnag.notify(error);
  else console.error('Crash report', maskForConsole(error));
}
