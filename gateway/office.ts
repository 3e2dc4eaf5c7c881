import type { FastifyInstance } from 'fastify';
import type { DateTime } from 'luxon';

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
}

/** A back office behind the gateway: it adds its paths, which are reached below "/api". */
export type Office = (routes: FastifyInstance, context: OfficeContext) => void | Promise<void>;
