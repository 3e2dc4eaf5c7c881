import { join } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { Office } from '../office';
import { contentFolder } from './cmsOffice';

/** Browsers and phones load pictures without the app's token, so these lie outside "/api". */
export const cmsPictures: Office = async (routes, { cmsContent = contentFolder }) => {
  await routes.register(fastifyStatic, {
    root: join(cmsContent, 'pictures'),
    prefix: '/cms/',
    decorateReply: false,
  });
};
