import type { Point } from '../geography/plane';

type VenueKind =
  | 'conventioncentre'
  | 'entertainment'
  | 'hospital'
  | 'market'
  | 'museum'
  | 'musicvenue'
  | 'other'
  | 'parking'
  | 'seaAirport'
  | 'sport'
  | 'square'
  | 'theatre'
  | 'venue';

interface Venue {
  name: string;
  kind: VenueKind;
  at: Point;
}

const known: [name: string, kind: VenueKind, x: number, y: number][] = [
  ['Zoutwaag', 'market', 62, 35],
  ['Stationsplein', 'square', 95, 950],
  ['Stadhuis', 'other', -95, 70],
  ['Museum De Ververij', 'museum', -530, -360],
  ['Zoutmuseum', 'museum', -560, 330],
  ['Klokkenmuseum', 'museum', -330, 330],
  ['Schouwburg De Vest', 'theatre', -870, 60],
  ['Theater Het Zeildoek', 'theatre', 560, 190],
  ['Komedie aan de Linder', 'theatre', 560, -430],
  ['Concertzaal De Beiaard', 'musicvenue', 330, 420],
  ['Centrale Bibliotheek', 'other', 180, 870],
  ['Universiteit Lindervoort', 'other', -840, -410],
  ['Spieringmarkt', 'market', 760, -180],
  ['Stadsarchief', 'other', 820, 660],
  ['Poppodium De Ketel', 'musicvenue', -380, 1580],
  ['Ketelmarkt', 'market', 200, 1720],
  ['Bioscoop De Lantaarn', 'entertainment', -220, -230],
  ['Museum De Sextant', 'museum', 420, -1530],
  ['Lindeziekenhuis', 'hospital', 2650, -1950],
  ['Ziekenhuis Noorderakker', 'hospital', -40, 3860],
  ['Ziekenhuis De Wetering', 'hospital', -4080, 1430],
  ['Kinderziekenhuis De Hommel', 'hospital', 3190, 750],
  ['Stadion Zuiderkruis', 'sport', 790, -4310],
  ['Zwembad De Fuut', 'sport', -530, -4030],
  ['IJsbaan De Bries', 'sport', 2060, -3410],
  ['Sporthal Perenveld', 'sport', -3020, 1100],
  ['Roeicentrum Overlinde', 'sport', 1900, 1900],
  ['Congrescentrum De Silo', 'conventioncentre', -3550, -1250],
  ['Beurshal Lindervoort', 'conventioncentre', 2980, -690],
  ['Cruiseterminal Graanhaven', 'seaAirport', -3480, -1395],
  ['Evenementenhal De Loods', 'venue', -2150, -1050],
  ['Touwfabriek', 'venue', 1440, -490],
  ['Scheepswerf De Kiel', 'museum', 1560, 260],
  ['Planetarium', 'museum', 3170, 2440],
  ['Dierenpark Hertenkamp', 'entertainment', -2490, 1230],
  ['Speelstad De Tol', 'entertainment', 4150, 900],
  ['Hogeschool Windroos', 'other', 1170, -3320],
  ['Winkelhof Honingraat', 'other', 3700, 150],
  ['Winkelhof De Schoof', 'other', -600, 3450],
  ['Winkelhof Lijsterveld', 'other', -2240, -3360],
  ['Begraafplaats De Stilte', 'other', 2700, 3100],
  ['P+R Noorderakker', 'parking', 80, 4240],
  ['P+R Duinradeweg', 'parking', -5100, -330],
  ['P+R Honingraat', 'parking', 4100, -350],
  ['P+R Lepelaar', 'parking', -1130, -4380],
];

export const venues: Venue[] = known.map(([name, kind, x, y]) => ({ name, kind, at: { x, y } }));
