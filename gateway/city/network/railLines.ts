import type { Line, Operator } from './line';
import { kustspoor, landrail } from './operators';

/** Metro and railway stations: metres east and north of the market square. */
export const stations: Record<string, [x: number, y: number, town?: string]> = {
  'Lindervoort Centraal': [50, 965],
  'Lindervoort West': [-3650, 2260],
  'Lindervoort Noordoost': [3830, 1970],
  'Lindervoort Oost': [3510, 100],
  'Lindervoort Zuid': [3000, -2960],
  Duinrade: [-15500, 2200, 'Duinrade'],
  Heeswoude: [13500, 4000, 'Heeswoude'],
  Elzenmeer: [2270, -12900, 'Elzenmeer'],
  Westerhoofd: [-30000, 2000, 'Westerhoofd'],
  Hoogheeze: [30000, 5900, 'Hoogheeze'],
  Kamperoord: [4200, -30000, 'Kamperoord'],

  Zoutwaag: [5, 20],
  Zuivelveld: [-290, 6800],
  'Zuivelveld Zuid': [-225, 5850],
  Oogstlaan: [-20, 3695],
  Hoefijzerlaan: [35, 2985],
  'Middenring Noord': [62, 2330],
  Kompaslaan: [290, -1740],
  'Middenring Zuid': [420, -2830],
  Windroosweg: [515, -3460],
  Zuiderkruislaan: [625, -4300],
  Weteringbrug: [620, -6300],
  Weteringdreef: [510, -7150],
  Hazenveld: [-7650, 1450],
  Kwetsenlaan: [-4440, 700],
  Perenlaan: [-3380, 500],
  Lindenpark: [-2550, 200],
  Appelgaardlaan: [-1780, 150],
  Lakenpoort: [-1000, -460],
  Touwslagersdok: [2040, 300],
  'Middenring Oost': [2960, 350],
  Honingraatlaan: [3980, 300],
  Bremveld: [7000, 1080],
  Vosbos: [-2000, 3060],
  Zeilpunt: [1470, 3050],
  Sterrenwacht: [3270, 2580],
  Heeswoudselaan: [3620, 970],
  Koningsvarenlaan: [3500, -540],
  Akkerwindelaan: [3440, -1500],
  Sextantplein: [2000, -3250],
  Reigerveld: [-1420, -3590],
  Koekoekslaan: [-2400, -3310],
  Lijsterveld: [-3180, -2640],
};

interface MetroLine {
  number: string;
  calls: string[];
}

/** Metro trains run under the streets and on their own viaducts, straight from station to station. */
export const metroLines: MetroLine[] = [
  {
    number: '61',
    calls: [
      'Zuivelveld',
      'Zuivelveld Zuid',
      'Oogstlaan',
      'Hoefijzerlaan',
      'Middenring Noord',
      'Lindervoort Centraal',
      'Zoutwaag',
      'Kompaslaan',
      'Middenring Zuid',
      'Windroosweg',
      'Zuiderkruislaan',
      'Weteringbrug',
      'Weteringdreef',
    ],
  },
  {
    number: '62',
    calls: [
      'Hazenveld',
      'Kwetsenlaan',
      'Perenlaan',
      'Lindenpark',
      'Appelgaardlaan',
      'Lakenpoort',
      'Zoutwaag',
      'Touwslagersdok',
      'Middenring Oost',
      'Lindervoort Oost',
      'Honingraatlaan',
      'Bremveld',
    ],
  },
  {
    number: '63',
    calls: [
      'Vosbos',
      'Hoefijzerlaan',
      'Zeilpunt',
      'Sterrenwacht',
      'Lindervoort Noordoost',
      'Heeswoudselaan',
      'Lindervoort Oost',
      'Koningsvarenlaan',
      'Akkerwindelaan',
      'Lindervoort Zuid',
      'Sextantplein',
      'Windroosweg',
      'Reigerveld',
      'Koekoekslaan',
      'Lijsterveld',
    ],
  },
];

interface TrainLine {
  operator: Operator;
  planningNumber: string;
  productFormula: NonNullable<Line['productFormula']>;
  calls: string[];
}

export const trainLines: TrainLine[] = [
  {
    operator: kustspoor,
    planningNumber: '15',
    productFormula: 'Intercity',
    calls: ['Westerhoofd', 'Duinrade', 'Lindervoort Centraal', 'Heeswoude', 'Hoogheeze'],
  },
  {
    operator: kustspoor,
    planningNumber: '35',
    productFormula: 'Sprinter',
    calls: ['Duinrade', 'Lindervoort West', 'Lindervoort Centraal', 'Lindervoort Noordoost', 'Heeswoude'],
  },
  {
    operator: landrail,
    planningNumber: '21',
    productFormula: 'Intercity',
    calls: ['Lindervoort Centraal', 'Lindervoort Zuid', 'Elzenmeer', 'Kamperoord'],
  },
  {
    operator: landrail,
    planningNumber: '47',
    productFormula: 'Sprinter',
    calls: ['Lindervoort West', 'Lindervoort Centraal', 'Lindervoort Oost', 'Lindervoort Zuid', 'Elzenmeer'],
  },
];
