import type { LogLevel } from './LogLevel';

export interface LogEntry {
  timestamp: Date;
  logLevel: LogLevel;
  message: string;
  messageTemplate: string;
  fields: Map<string, unknown>;
  error?: unknown;
  metaData: LogMetaData;
}

export interface LogMetaData {
  userId: string;
  osName: string;
  osVersion: string;
  brand: string;
  appVersion: string;
}

export interface LogSink {
  Log(entry: LogEntry): void;
}
