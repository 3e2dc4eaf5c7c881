/** Ferries across and along the river; seen down the river, the old town lies on the right bank. */
interface FerryLine {
  number: string;
  calls: { name: string; x: number; y: number; bank: 'left' | 'right' }[];
}

const waterpoort = { name: 'Waterpoort', x: 900, y: -260, bank: 'right' } as const;

export const ferryLines: FerryLine[] = [
  { number: 'V1', calls: [waterpoort, { name: 'Veer Touwslagersdok', x: 1000, y: -120, bank: 'left' }] },
  {
    number: 'V2',
    calls: [
      { name: 'Veer Pakhuisweg', x: -1600, y: -1300, bank: 'right' },
      { name: 'Veer Touwbaan', x: -1650, y: -1300, bank: 'left' },
    ],
  },
  {
    number: 'V3',
    calls: [
      waterpoort,
      { name: 'Veer Muntkade', x: -620, y: -1200, bank: 'right' },
      { name: 'Veer Mosselhaven', x: -2950, y: -1450, bank: 'right' },
      { name: 'Veer Ankerhaven', x: -4200, y: -1850, bank: 'left' },
      { name: 'Veer Ankerweg', x: -5000, y: -2250, bank: 'right' },
      { name: 'Veer Loodshaven', x: -7100, y: -3000, bank: 'right' },
    ],
  },
  {
    number: 'V4',
    calls: [
      { name: 'Veer Zeilmakers', x: 1480, y: 1560, bank: 'right' },
      { name: 'Veer Kaapstander', x: 1500, y: 1600, bank: 'left' },
    ],
  },
  {
    number: 'V5',
    calls: [
      { name: 'Veer Zeilpunt', x: 2300, y: 3000, bank: 'right' },
      { name: 'Veer Sterrenwacht', x: 2330, y: 3050, bank: 'left' },
    ],
  },
];
