import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply } from 'fastify';

/** What a test can make of any path: a status with its body, a connection that breaks off, an answer that comes late. */
export type Failure = { status: number; body?: unknown } | 'broken connection' | { delayMillis: number };

export class OrderedFailures {
  private readonly failures = new Map<string, Failure>();

  /** Holds for the path and everything below it, until `mend`. */
  order(path: string, failure: Failure): void {
    this.failures.set(path, failure);
  }

  mend(): void {
    this.failures.clear();
  }

  /** Resolves to true when the request has had its answer. */
  async meet(path: string, reply: FastifyReply): Promise<boolean> {
    const failure = [...this.failures].find(([start]) => path === start || path.startsWith(`${start}/`))?.[1];
    if (!failure) return false;
    if (failure === 'broken connection') {
      reply.hijack();
      reply.raw.destroy();
      return true;
    }
    if ('delayMillis' in failure) {
      await wait(failure.delayMillis, undefined, { ref: false });
      return false;
    }
    await reply.status(failure.status).send(failure.body ?? { message: 'Ordered by a test' });
    return true;
  }
}
