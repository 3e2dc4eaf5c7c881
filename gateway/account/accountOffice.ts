import type { Office } from '../office';
import { notAuthorized } from './answers';
import { cardRoutes } from './cardRoutes';
import type { Customer } from './customer';
import { invoiceRoutes } from './invoiceRoutes';
import { loginRoutes } from './loginRoutes';
import { personRoutes } from './personRoutes';
import { productRoutes } from './productRoutes';
import { readBearer, Tokens } from './Tokens';

declare module 'fastify' {
  interface FastifyRequest {
    /** On the account's own paths: whose access token came with the request. */
    customer: Customer;
  }
}

/** The customer-account back office. */
export const accountOffice: Office = async (routes, context) => {
  loginRoutes(routes, context);

  await routes.register(async (own) => {
    own.addHook('preValidation', async (request, reply) => {
      const customer = context.resolve(Tokens).holderOf('access', readBearer(request.headers.myamyaccesstoken));
      if (!customer) return reply.status(403).send(notAuthorized);
      request.customer = customer;
    });
    for (const addRoutes of [personRoutes, cardRoutes, productRoutes, invoiceRoutes]) addRoutes(own, context);
  });
};
