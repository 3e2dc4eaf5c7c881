import { distance, type Point } from '../geography/plane';
import type { Fabric } from './layStreets';
import type { Theme } from './streetThemes';

export type Style = 'oldTown' | 'terraces' | 'garden' | 'modern' | 'harbour' | 'village';

export interface District {
  name: string;
  /** The city, or the town of its own beyond it. */
  town: string;
  at: Point;
  /** No houses stand further from its middle than this. */
  reach: number;
  style: Style;
  theme: Theme;
  /** The first four figures of its postcodes. */
  postcode: number;
}

export const fabrics: Record<Style, Fabric> = {
  oldTown: { depth: 58, length: 100, looseness: 0.13 },
  terraces: { depth: 70, length: 175, looseness: 0.05 },
  garden: { depth: 94, length: 215, looseness: 0.05 },
  modern: { depth: 135, length: 230, looseness: 0.04 },
  harbour: { depth: 200, length: 360, looseness: 0.05 },
  village: { depth: 108, length: 200, looseness: 0.14 },
};

export const cityName = 'Lindervoort';

const inTheCity: [name: string, x: number, y: number, style: Style, theme: Theme][] = [
  ['Binnenstad', 0, 0, 'oldTown', 'trades'],
  ['Lakenkwartier', 650, 620, 'oldTown', 'cloth'],
  ['Muntkwartier', -720, -600, 'oldTown', 'coins'],
  ['Torenkwartier', -500, 420, 'oldTown', 'bells'],
  ['Stationskwartier', 250, 1350, 'terraces', 'metals'],
  ['Ketelbuurt', -600, 1850, 'terraces', 'kitchen'],
  ['Zeilmakersbuurt', 900, 2000, 'terraces', 'sails'],
  ['Hoefijzerveld', -800, 2700, 'garden', 'horses'],
  ['Zeilpunt', 1100, 2900, 'modern', 'knots'],
  ['Oogstveld', -500, 3350, 'garden', 'grains'],
  ['Noorderakker', 500, 4050, 'modern', 'vegetables'],
  ['Vosbos', -2150, 2650, 'garden', 'animals'],
  ['Overlinde', 1900, 200, 'terraces', 'fish'],
  ['Kaapstander', 2000, 1400, 'terraces', 'knots'],
  ['Sterrenwacht', 2900, 2500, 'garden', 'stars'],
  ['Nevelrand', 4050, 2150, 'modern', 'stars'],
  ['Honingraat', 3500, 300, 'garden', 'bees'],
  ['Varenbuurt', 2300, -1050, 'terraces', 'ferns'],
  ['Akkerwinde', 3900, -1600, 'garden', 'flowers'],
  ['Kompasbuurt', 700, -1500, 'terraces', 'compass'],
  ['Sextant', 900, -2200, 'terraces', 'compass'],
  ['Windroos', 1900, -2800, 'garden', 'winds'],
  ['Zuiderkruis', 1500, -4000, 'modern', 'winds'],
  ['Zwaluwbuurt', -700, -2250, 'terraces', 'swallows'],
  ['Reigerveld', -500, -3200, 'garden', 'herons'],
  ['Lepelaar', -900, -4150, 'modern', 'herons'],
  ['Koekoekshoek', -2300, -2800, 'garden', 'songbirds'],
  ['Lijsterveld', -3000, -3700, 'modern', 'songbirds'],
  ['Touwbaan', -2700, -1850, 'harbour', 'ropes'],
  ['Ankerhaven', -4400, -2600, 'harbour', 'ropes'],
  ['Pakhuiskwartier', -1750, -950, 'terraces', 'spices'],
  ['Graanhaven', -3600, -1100, 'harbour', 'cargo'],
  ['Loodshaven', -6800, -1900, 'harbour', 'cargo'],
  ['Appelgaard', -1500, 200, 'terraces', 'apples'],
  ['Perenveld', -2900, 400, 'garden', 'pears'],
  ['Kwetsenhof', -3900, 500, 'garden', 'plums'],
  ['Wilgenroos', -2500, 1950, 'garden', 'willows'],
  ['Zuivelveld', -260, 6350, 'garden', 'cheeses'],
  ['Bremveld', 7350, 450, 'garden', 'shrubs'],
  ['Weteringhoek', 550, -7000, 'garden', 'waterplants'],
  ['Vossenheuvel', -3650, 6350, 'garden', 'animals'],
  ['Hazenveld', -7700, 1850, 'garden', 'hares'],
  ['Wiekenhoek', -6500, -5050, 'garden', 'mills'],
];

const towns: [name: string, x: number, y: number, theme: Theme][] = [
  ['Duinrade', -15500, 1500, 'shells'],
  ['Merelveen', -1500, 13500, 'songbirds'],
  ['Heeswoude', 13500, 3400, 'willows'],
  ['Zandhegge', 9800, -7800, 'hares'],
  ['Elzenmeer', 1650, -13000, 'herons'],
  ['Kruisbeke', -6500, -12500, 'mills'],
];

export const districts: District[] = [
  ...inTheCity.map(([name, x, y, style, theme], i) => ({
    name,
    town: cityName,
    at: { x, y },
    reach: 1900,
    style,
    theme,
    postcode: 7301 + i * 2,
  })),
  ...towns.map(([name, x, y, theme], i) => ({
    name,
    town: name,
    at: { x, y },
    reach: 1900,
    style: 'village' as const,
    theme,
    postcode: 7402 + i * 12,
  })),
];

export function districtAt(point: Point): District | undefined {
  let nearest: District | undefined;
  for (const district of districts) {
    if (!nearest || distance(district.at, point) < distance(nearest.at, point)) nearest = district;
  }
  return nearest && distance(nearest.at, point) <= nearest.reach ? nearest : undefined;
}
