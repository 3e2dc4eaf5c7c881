import { type City, createCity } from './city';
import { distance, toPoint } from './geography/plane';
import { nearestOn, pointAlong } from './geography/polyline';
import { createLandTest } from './ground/waters';
import type { Stop } from './network/stop';

const city = createCity('test');
const routes = city.lines.flatMap((line) => line.routes);
const isDry = createLandTest(city.ground.waters);

test('every vehicle passes its quays in order, close by', () => {
  for (const { line, quays, shape, distances } of routes) {
    const way = shape.map(toPoint);
    quays.forEach((quay, i) => {
      const gap = distance(pointAlong(way, distances[i]!).point, toPoint(quay.coordinate));
      if (gap > (line.mode === 'Train' ? 40 : 20))
        throw new Error(`Line ${line.number} halts ${Math.round(gap)} m from ${quay.code}`);
      if (i > 0 && distances[i]! - distances[i - 1]! < 60) {
        throw new Error(`Line ${line.number} halts twice at ${quay.stop.name}`);
      }
    });
  }
});

test('all stops are connected', () => {
  const reached = new Set<Stop>([city.stops[0]!]);
  for (const stop of reached) {
    for (const { routes } of stop.lines) for (const quay of routes[0]!.quays) reached.add(quay.stop);
    for (const { from, to } of city.footPaths) if (from === stop) reached.add(to);
  }
  expect(city.stops.filter((stop) => !reached.has(stop)).map((stop) => stop.name)).toEqual([]);
});

test('travellers keep dry feet', () => {
  const quays = [...city.quayByCode.values()].filter((quay) => !isDry(toPoint(quay.coordinate)));
  expect(quays.map((quay) => `${quay.code} ${quay.stop.name}`)).toEqual([]);

  const places = city.places.all.filter((place) => !isDry(toPoint(place.coordinate)));
  expect(places.map((place) => place.displayName)).toEqual([]);

  // Only bridges cross water, and those of small streets are short.
  const streets = city.ground.ways.filter((way) => way.kind === 'street');
  const swimming = streets.filter(({ points }) =>
    points.some((point, i) => {
      const next = points[i + 1];
      if (!next || distance(point, next) < 60) return false;
      const share = 30 / distance(point, next);
      const far = { x: point.x + (next.x - point.x) * share, y: point.y + (next.y - point.y) * share };
      return !isDry(far) && !isDry({ x: (point.x + next.x) / 2, y: (point.y + next.y) / 2 });
    }),
  );
  expect(swimming.map((street) => street.name)).toEqual([]);
});

test('ids are unique, and the same for the same seed', () => {
  const ids = ({ stops, quayByCode, lines, conveyances, sharedVehicles, places }: City) => [
    ...stops.map((stop) => stop.code),
    ...quayByCode.keys(),
    ...lines.map((line) => `${line.operator.code}/${line.planningNumber}`),
    ...conveyances.map((conveyance) => conveyance.id),
    ...sharedVehicles.flatMap(({ id, fleets }) => [
      id,
      ...fleets.flatMap((fleet) => fleet.vehicles.map((one) => one.id)),
    ]),
    ...places.all.filter(({ type }) => type !== 'Stop' && type !== 'Station').map((place) => place.id),
  ];
  expect(new Set(ids(city)).size).toBe(ids(city).length);

  const again = createCity('test');
  expect(ids(again)).toEqual(ids(city));
  expect([...again.quayByCode.values()].map((quay) => quay.coordinate)).toEqual(
    [...city.quayByCode.values()].map((quay) => quay.coordinate),
  );
});

test('no two stops of a town share a name or a spot', () => {
  const names = city.stops.map((stop) => `${stop.place}/${stop.name}`);
  const spots = city.stops.map(({ coordinate }) => `${coordinate.latitude},${coordinate.longitude}`);
  expect(new Set(names).size).toBe(names.length);
  expect(new Set(spots).size).toBe(spots.length);
});

test('trains run on rails and trams on streets', () => {
  const waysFor = { Train: ['rail'], Tram: ['avenue', 'road'] };
  for (const [mode, kinds] of Object.entries(waysFor)) {
    const ways = city.ground.ways.filter((way) => kinds.includes(way.kind));
    for (const { shape, line } of routes.filter((route) => route.line.mode === mode)) {
      for (const point of shape.slice(1, -1).filter((_, i) => i % 9 === 0)) {
        const isOnWay = ways.some((way) => nearestOn(way.points, toPoint(point)).offset < 1);
        if (!isOnWay) throw new Error(`${mode} ${line.number} leaves its way`);
      }
    }
  }
});
