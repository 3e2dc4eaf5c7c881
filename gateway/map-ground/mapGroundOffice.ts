import { createHash } from 'node:crypto';
import { gzipSync } from 'node:zlib';
import { theCity } from '../city/theCity';
import type { Office } from '../office';
import { drawGround } from './drawGround';

interface Drawing {
  tag: string;
  zipped: Buffer;
  plain: Buffer;
}

let drawn: Drawing | undefined;

/** The city's ground for maps in a browser. It never changes while the gateway runs. */
export const mapGroundOffice: Office = (routes) => {
  routes.get('/map/ground', (request, reply) => {
    const drawing = theGround();
    reply.header('ETag', drawing.tag).header('Cache-Control', 'private, no-cache').header('Vary', 'Accept-Encoding');
    if (request.headers['if-none-match'] === drawing.tag) return reply.status(304).send();
    reply.type('application/json; charset=utf-8');
    const takesZipped = request.headers['accept-encoding']?.includes('gzip');
    return takesZipped ? reply.header('Content-Encoding', 'gzip').send(drawing.zipped) : reply.send(drawing.plain);
  });
};

export function theGround(): Drawing {
  drawn ??= draw();
  return drawn;
}

function draw(): Drawing {
  const plain = Buffer.from(JSON.stringify(drawGround(theCity())));
  const tag = `"${createHash('sha256').update(plain).digest('base64url').slice(0, 20)}"`;
  return { tag, plain, zipped: gzipSync(plain) };
}
