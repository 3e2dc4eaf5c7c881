import fastify from 'fastify';
import { DateTime } from 'luxon';
import type { Ground, GroundLabel } from '@/design-system/map/ground';
import { createOfficeContext } from '../officeContext';
import { mapGroundOffice } from './mapGroundOffice';

const server = fastify();
let url: string;
let ground: Ground;

beforeAll(async () => {
  const context = createOfficeContext({ clock: { now: () => DateTime.now() }, say: () => {} });
  await server.register(async (routes) => mapGroundOffice(routes, context));
  url = `${await server.listen({ port: 0, host: '127.0.0.1' })}/map/ground`;
  ground = (await (await fetch(url)).json()) as Ground;
});
afterAll(() => server.close());

test('a map that has the ground already is not sent it again', async () => {
  const tag = (await fetch(url, { method: 'HEAD' })).headers.get('etag')!;
  const again = await fetch(url, { headers: { 'If-None-Match': tag } });
  expect([again.status, await again.text()]).toEqual([304, '']);
});

test('each part says truly where its paths lie', () => {
  for (const { kind, parts } of ground.layers) {
    for (const { box, paths } of parts) {
      const [x, y] = [0, 1].map((axis) => paths.flatMap((path) => positions(path, axis)));
      expect([kind, Math.min(...x!), Math.min(...y!), Math.max(...x!), Math.max(...y!)]).toEqual([kind, ...box]);
    }
  }
});

test('labels that stand upright keep clear of each other from their own zoom on', () => {
  const upright = ground.labels.filter((label) => label.angle === undefined);
  for (const zoom of [12, 14, 16]) {
    const shown = upright.filter((label) => label.minZoom <= zoom).map((label) => ({ label, ...boxAt(label, zoom) }));
    const clash = shown.find((a, i) =>
      shown
        .slice(i + 1)
        .some((b) => Math.abs(a.x - b.x) < a.half + b.half && Math.abs(a.y - b.y) < (a.high + b.high) / 2),
    );
    expect(clash?.label.text).toBeUndefined();
  }
});

/** The positions of a path along one axis. */
function positions(path: readonly number[], axis: number): number[] {
  let sum = 0;
  return path.filter((_, i) => i % 2 === axis).map((step) => (sum += step));
}

/** In pixels, with letters of half their height in width. */
function boxAt({ text, kind, x, y }: GroundLabel, zoom: number) {
  const pixelsPerDegree = (256 * 2 ** zoom) / 360;
  const high = ground.labelSizes[kind];
  return {
    x: x * ground.unit * pixelsPerDegree,
    y: (y * ground.unit * pixelsPerDegree) / Math.cos((ground.origin.latitude * Math.PI) / 180),
    half: text.length * high * 0.25,
    high,
  };
}
