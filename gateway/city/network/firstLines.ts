import type { Point } from '../geography/plane';
import { measure } from '../geography/polyline';
import type { LinePlan, StopSite } from './layNetwork';
import type { Operator } from './line';

const veluno: Operator = { code: 'VELUNO', name: 'VELUNO' };
const kustspoor: Operator = { code: 'KSP', name: 'Kustspoor' };

const sites: StopSite[] = [];

function site(name: string, x: number, y: number): StopSite {
  const known = sites.find((other) => other.name === name);
  if (known) return known;
  const fresh = { name, place: 'Lindervoort', at: { x, y } };
  sites.push(fresh);
  return fresh;
}

function plan(line: Omit<LinePlan, 'way' | 'calls'>, calls: StopSite[]): LinePlan {
  const way: Point[] = calls.map(({ at }) => at);
  const metres = measure(way);
  return { ...line, way, calls: calls.map((call, i) => ({ site: call, metres: metres[i]! })) };
}

const centraal = () => site('Lindervoort Centraal', 0, 150);

/** A few lines through the middle of the city. */
export function firstLines(): LinePlan[] {
  return [
    plan({ operator: veluno, number: '1', planningNumber: '1', mode: 'Tram', colour: '#d6322f' }, [
      centraal(),
      site('Waagplein', -60, -350),
      site('Kaarsenmakerspoort', -260, -800),
      site('Lindenpark', -700, -1250),
      site('Rozenhof', -1300, -1600),
    ]),
    plan({ operator: veluno, number: '14', planningNumber: '14', mode: 'Bus', colour: '#3d6fb4' }, [
      site('Oostervest', 1900, -500),
      site('Zilverstraat', 900, -420),
      site('Waagplein', -60, -350),
      site('Westerkade', -900, -150),
    ]),
    plan({ operator: veluno, number: 'M1', planningNumber: '51', mode: 'Metro', colour: '#2c9b57' }, [
      centraal(),
      site('Zilverstraat', 900, -420),
      site('Molenveld', 1500, -1700),
    ]),
    plan({ operator: veluno, number: 'V1', planningNumber: '901', mode: 'Ferry', colour: '#1d9bbf' }, [
      centraal(),
      site('Overlinde', 250, 900),
    ]),
    plan(
      {
        operator: kustspoor,
        number: 'Sprinter',
        planningNumber: '35',
        mode: 'Train',
        colour: '#e8a33d',
        productFormula: 'Sprinter',
      },
      [site('Lindervoort West', -3500, 300), centraal(), site('Lindervoort Oost', 3600, 200)],
    ),
  ];
}
