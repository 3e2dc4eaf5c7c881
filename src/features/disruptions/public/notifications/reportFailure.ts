import { toError } from '@/app/log/toError';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';

/** To the console and the crash reporter only: what a notification says stays out of the shipped log. */
export function reportFailure(what: string, failure: unknown, level: 'warn' | 'error' = 'error'): void {
  const error = toError(failure);
  console[level](`${what}: ${error.message}`);
  notifyCrashReporter(error);
}
