import type { LogEntry, LogSink } from './LogEntry';
import { LogLevel } from './LogLevel';

export class ConsoleSink implements LogSink {
  constructor(private readonly minLogLevel: LogLevel) {}

  Log(entry: LogEntry): void {
    if (entry.logLevel < this.minLogLevel) return;
    const line = `[${LogLevel[entry.logLevel]}] ${entry.message}`;
    const write = writerFor(entry.logLevel);
    if (entry.error === undefined) write(line);
    else write(line, entry.error);
  }
}

function writerFor(level: LogLevel): typeof console.log {
  if (level >= LogLevel.Error) return console.error;
  if (level === LogLevel.Warning) return console.warn;
  return level === LogLevel.Information ? console.info : console.debug;
}
