import { DateTime } from 'luxon';
import { appVersion, brand, osName, osVersion, uniqueId } from '@/platform/device/device';
import type { LogEntry, LogMetaData, LogSink } from './LogEntry';
import { LogLevel, toLogLevel } from './LogLevel';
import { maskSecrets } from './maskSecrets';

const placeholder = /\{.{1,25}?\}/g;

export class Logger {
  private readonly sinks: LogSink[] = [];

  registerSink(sink: LogSink): this {
    this.sinks.push(sink);
    return this;
  }

  verbose(template: string, ...values: unknown[]): void {
    this.log(LogLevel.Verbose, template, values);
  }

  debug(template: string, ...values: unknown[]): void {
    this.log(LogLevel.Debug, template, values);
  }

  info(template: string, ...values: unknown[]): void {
    this.log(LogLevel.Information, template, values);
  }

  warn(template: string, ...values: unknown[]): void {
    this.log(LogLevel.Warning, template, values);
  }

  error(error: unknown, template: string, ...values: unknown[]): void {
    this.log(LogLevel.Error, template, values, error);
  }

  fatal(error: unknown, template: string, ...values: unknown[]): void {
    this.log(LogLevel.Fatal, template, values, error);
  }

  toLogLevel(name: string): LogLevel | undefined {
    return toLogLevel(name);
  }

  log(logLevel: LogLevel, messageTemplate: string, values: unknown[], error?: unknown): void {
    if (this.sinks.length === 0) return;
    try {
      this.dispatch(createEntry(logLevel, messageTemplate, values, error));
    } catch (failure) {
      console.error('Failed to write log entry', failure, maskSecrets(messageTemplate));
    }
  }

  private dispatch(entry: LogEntry): void {
    for (const sink of this.sinks) {
      try {
        sink.Log(entry);
      } catch (failure) {
        console.error(`Failed to write log to the '${sink.constructor.name}' sink`, failure);
      }
    }
  }
}

function createEntry(logLevel: LogLevel, messageTemplate: string, values: unknown[], error?: unknown): LogEntry {
  const timestamp = DateTime.now().toJSDate();
  const names = (messageTemplate.match(placeholder) ?? []).map((match) => match.replace(/[{}]/g, ''));
  const masked = values.map((value, i) => maskSecrets(value, names[i]));
  return {
    timestamp,
    logLevel,
    message: maskSecrets(render(messageTemplate, masked)),
    messageTemplate: maskSecrets(messageTemplate),
    fields: new Map(masked.map((value, i) => [names[i] ?? `_${i}`, value])),
    ...(error !== undefined && { error: maskSecrets(error) }),
    metaData: readMetaData(),
  };
}

function render(template: string, values: unknown[]): string {
  let next = 0;
  return template.replace(placeholder, (match) => (next < values.length ? toText(values[next++]) : match));
}

function toText(value: unknown): string {
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

function readMetaData(): LogMetaData {
  return { userId: uniqueId(), osName: osName(), osVersion: osVersion(), brand: brand(), appVersion: appVersion() };
}
