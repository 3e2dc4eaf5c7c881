import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply } from 'fastify';

/** What a test can make of any path. */
export type Failure =
  /** The gateway turns every request away. */
  | { status: number; body?: unknown }
  /** The request never arrives: nothing is done. */
  | 'broken connection'
  /** The gateway does what it was asked, and the connection breaks before its answer. */
  | 'lost answer'
  /** The request arrives late. */
  | { delayMillis: number }
  /** The gateway does at once what it was asked, and its answer leaves with `mend`. */
  | 'late answer';

export class OrderedFailures {
  private readonly failures = new Map<string, Failure>();
  private readonly lateAnswers: (() => void)[] = [];

  /** Holds for the path and everything below it, until `mend`. */
  order(path: string, failure: Failure): void {
    this.failures.set(path, failure);
  }

  mend(): void {
    this.failures.clear();
    for (const leave of this.lateAnswers.splice(0)) leave();
  }

  /** Before the request is handled. Resolves to true when it has had its answer. */
  async meet(path: string, reply: FastifyReply): Promise<boolean> {
    const failure = this.find(path);
    if (failure === 'broken connection') {
      reply.hijack();
      reply.raw.destroy();
      return true;
    }
    if (typeof failure !== 'object') return false;
    if ('delayMillis' in failure) {
      await wait(failure.delayMillis, undefined, { ref: false });
      return false;
    }
    await reply.status(failure.status).send(failure.body ?? { message: 'Ordered by a test' });
    return true;
  }

  /** After the request was handled, before its answer leaves. */
  async holdBack(path: string, reply: FastifyReply): Promise<void> {
    const failure = this.find(path);
    if (failure === 'lost answer') reply.raw.destroy();
    if (failure === 'late answer') await new Promise<void>((leave) => this.lateAnswers.push(leave));
  }

  private find(path: string): Failure | undefined {
    return [...this.failures].find(([start]) => path === start || path.startsWith(`${start}/`))?.[1];
  }
}
