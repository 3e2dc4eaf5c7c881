import type { FastifyInstance } from 'fastify';
import type { DateTime } from 'luxon';
import type { Memory } from './Memory';

/** The gateway's only source of the present moment; tests hand in one that they set. */
export interface Clock {
  now(): DateTime;
}

export interface OfficeContext {
  clock: Clock;
  /** One line on the gateway's console. */
  say(line: string): void;
  /** Another folder of CMS content than the gateway's own, for tests. */
  cmsContent?: string;
  memory: Memory;
  /** The gateway's one instance of a class: how offices, pages and tests share a ledger or a register. */
  resolve<Shared>(type: new (context: OfficeContext) => Shared): Shared;
}

declare module 'fastify' {
  interface FastifyContextConfig {
    /** For a path below "/api" that a browser is sent to, and so comes without the app's token. */
    isPublic?: boolean;
  }
}

/** A back office behind the gateway: it adds its paths. */
export type Office = (routes: FastifyInstance, context: OfficeContext) => void | Promise<void>;
