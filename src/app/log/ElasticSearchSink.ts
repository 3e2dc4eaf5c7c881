import type { ElasticSearchApi } from './ElasticSearchApi';
import type { LogEntry, LogSink } from './LogEntry';
import type { LogLevel } from './LogLevel';

const quietMillis = 1000;
const waitingEntriesThatEndPostponing = 10;

/** Ships entries in batches, a second after the last one; a steady stream of entries can't postpone a batch for ever. */
export class ElasticSearchSink implements LogSink {
  private queue: LogEntry[] = [];
  private timeout?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly api: ElasticSearchApi,
    private readonly minLogLevel: LogLevel,
  ) {}

  Log(entry: LogEntry): void {
    if (entry.logLevel < this.minLogLevel) return;
    this.queue.push(entry);
    if (this.queue.length < waitingEntriesThatEndPostponing) clearTimeout(this.timeout);
    this.timeout = setTimeout(() => this.send(), quietMillis);
  }

  private send(): void {
    const batch = this.queue;
    this.queue = [];
    if (batch.length === 0) return;
    // A batch that doesn't arrive is dropped: logging about logging would never end.
    this.api.sendLogs(batch).catch(() => {});
  }
}
