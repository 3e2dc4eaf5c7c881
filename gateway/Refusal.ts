import type { FastifyInstance } from 'fastify';

/** A request of the right shape that a back office turns down, with its own code for the reason. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    description: string,
    readonly status = 400,
  ) {
    super(description);
  }
}

/** Each back office has its own names for code and description. */
export function answerRefusals(routes: FastifyInstance, bodyOf: (refusal: Refusal) => object): void {
  routes.setErrorHandler((error, _, reply) => {
    if (!(error instanceof Refusal)) throw error;
    return reply.status(error.status).send(bodyOf(error));
  });
}
