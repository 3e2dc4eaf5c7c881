/*
 * Answers with a device's topics as the keys of an object, each holding an empty object: two
 * topics a and b become { a: {}, b: {} }.
 */
import type { Office } from '../office';
import { PushServer } from './PushServer';
import { device } from './pushSchemas';

/** The operator's registry of push topics. */
export const topicsOffice: Office = (routes, { resolve }) => {
  routes.get<{ Querystring: { token: string } }>(
    '/firebase/topics',
    { schema: { querystring: device } },
    async ({ query }) => {
      const topics = resolve(PushServer).topics(query.token);
      return Object.fromEntries(topics.map((topic) => [topic, {}]));
    },
  );
};
