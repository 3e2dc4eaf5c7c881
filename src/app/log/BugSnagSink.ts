import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import type { LogEntry, LogSink } from './LogEntry';
import type { LogLevel } from './LogLevel';
import { toError } from './toError';

export class BugSnagSink implements LogSink {
  constructor(private readonly minLogLevel: LogLevel) {}

  Log(entry: LogEntry): void {
    if (entry.logLevel < this.minLogLevel) return;
    notifyCrashReporter(toError(entry.error ?? entry.message));
  }
}
