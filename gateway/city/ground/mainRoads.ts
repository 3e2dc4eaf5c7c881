import { smooth } from '../geography/spline';
import { roundShape, type Spot, toPoints } from './sketch';
import type { Way, WayKind } from './way';

type Road = [name: string, kind: WayKind, way: string];

const outOfTown: Road[] = [
  ['Stationsstraat', 'avenue', '0,0 10,150 20,290 40,560 50,930'],
  [
    'Merelveenseweg',
    'avenue',
    '50,930 60,1100 90,1700 60,2300 0,3500 -150,4700 -300,7000 -900,10000 -1500,13500 -1500,15100',
  ],
  ['Zeilmakerslaan', 'avenue', '970,700 1000,1000 1110,1700 1300,2300 1500,3300 1700,4300 1750,4600'],
  ['Voortstraat', 'avenue', '-10,125 150,110 400,140 800,280 1185,430 1420,520'],
  [
    'Heeswoudselaan',
    'avenue',
    '1185,430 1420,520 1900,650 3000,880 4250,1150 5250,1250 7500,1100 10500,2400 13500,3200 15700,3700',
  ],
  ['Voermansstraat', 'avenue', '-15,-140 200,-150 420,-210 700,-330 930,-400 1050,-430'],
  ['Koningsvarenlaan', 'avenue', '900,-390 1050,-430 1500,-500 2900,-520 4300,-650 5450,-750 7300,-200 8900,200'],
  [
    'Zandheggerweg',
    'avenue',
    '1180,-420 1500,-950 2300,-1700 3300,-2600 4200,-3250 5100,-3900 7400,-5900 9800,-7800 11500,-9200',
  ],
  ['Nieuwe Voermansstraat', 'avenue', '0,0 60,-500 150,-1020 230,-1400'],
  [
    'Elzenmeerlaan',
    'avenue',
    '200,-1250 300,-1800 420,-2850 600,-4000 700,-5350 500,-7000 1000,-10000 1500,-13000 1500,-14700',
  ],
  [
    'Kruisbekerweg',
    'avenue',
    '-350,-1180 -620,-1900 -1050,-2750 -1600,-4000 -2100,-5200 -3600,-9000 -6500,-12500 -7400,-14000',
  ],
  [
    'Touwbaanweg',
    'avenue',
    '-480,-1740 -1300,-1760 -2100,-2050 -3600,-2800 -4900,-3600 -6300,-4900 -8200,-6600 -12000,-9000 -22000,-14000',
  ],
  ['Lakenstraat', 'avenue', '30,-60 -180,-90 -420,-210 -760,-380 -1120,-480'],
  [
    'Duinradeweg',
    'avenue',
    '-1050,-465 -1800,-520 -2600,-480 -4050,-280 -5450,-50 -7400,1300 -11000,1700 -15500,1500 -17600,1200',
  ],
  ['Torenstraat', 'avenue', '30,215 -150,190 -380,230 -640,320 -980,440'],
  ['Graaf Aldertlaan', 'avenue', '-900,405 -1650,750 -2450,1050 -3700,1500 -5100,1850 -7000,2300 -9100,2400'],
  ['Kaarsenmakersstraat', 'road', '50,330 -230,520 -430,770 -500,860'],
  [
    'Vossenheuvelweg',
    'avenue',
    '-500,860 -760,1150 -1300,2100 -2050,3300 -2700,4300 -3600,6300 -5200,9800 -9000,17000',
  ],
  ['Zuidersluisstraat', 'road', '-1120,-850 -1140,-1270 -1180,-1850'],
];

const aroundTown: Road[] = [
  [
    'Middenring',
    'avenue',
    '200,2330 1200,2270 1850,2150 2500,1850 2950,900 2850,-400 2350,-1600 1400,-2480 100,-2850 -1300,-2650 -2200,-2000 -2380,-1300 -2400,-500 -2550,200 -2350,1150 -1500,1950 -600,2300 200,2330',
  ],
  [
    'Ringweg',
    'motorway',
    '0,4500 1800,4350 3150,4150 4200,3300 4750,2200 5250,1000 5500,-600 4900,-2100 4050,-3400 2700,-4700 900,-5150 -900,-4800 -2600,-4800 -3950,-4150 -4950,-3000 -5400,-2200 -5800,-900 -5650,500 -4800,1750 -4100,2950 -2950,3750 -1500,4250 0,4500',
  ],
];

const betweenNeighbourhoods: Road[] = [
  ['Ketelstraat', 'road', '-1100,1560 -500,1650 100,1600 600,1600 1200,1650'],
  ['Hoefijzerlaan', 'road', '-2050,3060 -1000,2950 50,2980 700,3020 1600,3050'],
  ['Oogstlaan', 'road', '-2400,3560 -1300,3600 -50,3700 800,3680 1700,3780'],
  ['Kaapstanderweg', 'road', '2300,650 2250,1300 1950,2350'],
  ['Sterrenwachtlaan', 'road', '3600,900 3650,1700 3250,2600 2350,3300'],
  ['Dokwerkersweg', 'road', '2000,570 2080,100 1980,-650'],
  ['Honingraatlaan', 'road', '3800,1180 3980,300 3900,-700'],
  ['Varenstraat', 'road', '1980,-400 2150,-1000 1900,-1600'],
  ['Akkerwindelaan', 'road', '3500,-450 3450,-1500 2950,-2450'],
  ['Distellaan', 'road', '4450,-550 4350,-1800 3750,-3050'],
  ['Kompaslaan', 'road', '1750,-1150 1050,-1620 150,-1750 -700,-1700'],
  ['Windroosweg', 'road', '3150,-2350 2000,-3250 400,-3450 -500,-3600 -1550,-3600'],
  ['Zuiderkruislaan', 'road', '2600,-4150 1500,-4350 600,-4300 -600,-4200 -1800,-4250'],
  ['Koekoekslaan', 'road', '-1300,-3500 -2400,-3300 -3350,-2500'],
  ['Pakhuisweg', 'road', '-1700,-380 -1740,-900 -1720,-1320'],
  ['Kraanweg', 'road', '-3250,-250 -3280,-900 -3300,-1600'],
  ['Ankerweg', 'road', '-5100,0 -5120,-1000 -5080,-2280'],
  ['Appelgaardlaan', 'road', '-1700,-650 -1780,150 -1620,900'],
  ['Perenlaan', 'road', '-3300,-550 -3380,500 -3120,1450'],
  ['Kwetsenlaan', 'road', '-4350,-350 -4450,700 -4150,1750'],
  ['Oceaanweg', 'road', '-5600,-650 -7000,-800 -8400,-1150 -8650,-2200 -8600,-3300'],
  ['Loodsmansweg', 'road', '-7000,-600 -6980,-1500 -6950,-3000'],
  ['Wielewaallaan', 'road', '-1650,-4250 -2700,-4050 -3900,-2900'],
  ['Wilgenrooslaan', 'road', '-3600,1300 -3050,2350 -1600,2800'],
];

const motorways: Road[] = [
  ['R1', 'motorway', '-5620,300 -8000,-300 -14000,200 -34000,2500'],
  ['R4', 'motorway', '5350,400 8500,3300 16000,5700 34000,9000'],
  ['R7', 'motorway', '-600,-4820 -1600,-8500 -1500,-15000 -3000,-34000'],
  ['R9', 'motorway', '1200,4440 2000,8000 900,15000 1500,34000'],
];

const railways: [name: string, way: string][] = [
  ['Westlijn', '0,1000 -700,1040 -1300,1200 -2400,1720 -3700,2300 -5400,2950 -9000,3100 -15500,2200 -34000,2000'],
  ['Oostlijn', '0,1000 700,1010 1350,1120 2400,1380 4000,2050 6000,2900 9500,3700 13500,4000 34000,6500'],
  [
    'Zuidlijn',
    '700,1010 1350,1110 2400,1180 3300,500 3720,-800 3300,-2400 2350,-4000 1750,-6000 2100,-9500 2300,-13000 4500,-34000',
  ],
];

/** Roads around the suburbs beyond the motorway, and around the towns nearby. */
const edges: [name: string, at: Spot, radius: number, stretch: number][] = [
  ['Zuivelveldsingel', [-260, 6350], 900, 1.4],
  ['Bremdreef', [7350, 450], 1000, 1.15],
  ['Weteringdreef', [550, -7000], 850, 1.3],
  ['Vossenheuveldreef', [-3650, 6350], 800, 1.1],
  ['Hazendreef', [-7700, 1850], 850, 1.2],
  ['Molendreef', [-6500, -5050], 800, 1.2],
  ['Duinradesingel', [-15500, 1500], 1000, 1.2],
  ['Merelveensingel', [-1500, 13500], 900, 1.2],
  ['Heeswoudesingel', [13500, 3400], 950, 1.3],
  ['Zandheggesingel', [9800, -7800], 800, 1.2],
  ['Elzenmeersingel', [1650, -13000], 850, 1.3],
  ['Kruisbekesingel', [-6500, -12500], 750, 1.2],
];

/** Every way that somebody planned; the streets between them follow from these. */
export function drawMainRoads(): Way[] {
  return [
    ...[...outOfTown, ...aroundTown, ...betweenNeighbourhoods, ...motorways].map(
      ([name, kind, way]): Way => ({ name, kind, points: smooth(toPoints(way)) }),
    ),
    ...railways.map(([name, way]): Way => ({ name, kind: 'rail', points: smooth(toPoints(way)) })),
    ...edges.map(
      ([name, at, radius, stretch]): Way => ({ name, kind: 'road', points: roundShape(at, radius, stretch) }),
    ),
  ];
}
