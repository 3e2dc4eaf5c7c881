import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import type { LogEntry, LogSink } from './LogEntry';
import type { LogLevel } from './LogLevel';

export class BugSnagSink implements LogSink {
  constructor(private readonly minLogLevel: LogLevel) {}

  Log(entry: LogEntry): void {
    if (entry.logLevel < this.minLogLevel) return;
    notifyCrashReporter(entry.error instanceof Error ? entry.error : new Error(entry.message));
  }
}
