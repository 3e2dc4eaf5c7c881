import { ApiGateway } from '@/app/gateway/ApiGateway';
import { Service } from '@/app/registry/Injector';
import type { LogEntry } from './LogEntry';
import { LogLevel } from './LogLevel';
import { toError } from './toError';

@Service(ApiGateway)
export class ElasticSearchApi {
  constructor(private readonly gateway: ApiGateway) {}

  async sendLogs(entries: LogEntry[]): Promise<void> {
    await this.gateway.postJson('/log', undefined, entries.map(toDocument));
  }
}

function toDocument(entry: LogEntry): Record<string, unknown> {
  return {
    '@timestamp': entry.timestamp.toISOString(),
    level: LogLevel[entry.logLevel],
    message: entry.message,
    messageTemplate: entry.messageTemplate,
    ...Object.fromEntries(entry.fields),
    metaData: entry.metaData,
    ...(entry.error !== undefined && { exceptions: [toException(entry.error)] }),
  };
}

function toException(error: unknown) {
  const { name, message, stack } = toError(error);
  return { name, message, stackTrace: stack };
}
