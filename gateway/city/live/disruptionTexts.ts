import type { DisruptionLanguage } from '@/app/travel-information/disruption';
import type { Line, TransitMode } from '../network/line';

export interface DisruptionText {
  title: string;
  description: string;
}

type Texts = Record<DisruptionLanguage, DisruptionText>;

interface TextMaker {
  /** Modes to which it can happen; any of them when left out. */
  modes?: TransitMode[];
  write(line: Line, place: string): Texts;
}

const names: Record<DisruptionLanguage, Record<TransitMode, string>> = {
  nl: { Bus: 'Bus', Tram: 'Tram', Metro: 'Metro', Ferry: 'Veer', Train: 'Trein' },
  en: { Bus: 'Bus', Tram: 'Tram', Metro: 'Metro', Ferry: 'Ferry', Train: 'Train' },
};

function nameOf({ mode, number }: Line, language: DisruptionLanguage): string {
  return `${names[language][mode]} ${number}`;
}

function maker(
  modes: TransitMode[] | undefined,
  nl: (line: string, place: string) => [title: string, description: string],
  en: (line: string, place: string) => [title: string, description: string],
): TextMaker {
  const text = ([title, description]: [string, string]) => ({ title, description });
  return {
    modes,
    write: (line, place) => ({ nl: text(nl(nameOf(line, 'nl'), place)), en: text(en(nameOf(line, 'en'), place)) }),
  };
}

export const incidentTexts: TextMaker[] = [
  maker(
    ['Tram', 'Metro', 'Train'],
    (line, place) => [
      `${line}: vertraging door een defecte wissel`,
      `Bij ${place} is een wissel defect. Er wordt aan gewerkt. Houd rekening met een langere reistijd.`,
    ],
    (line, place) => [
      `${line}: delays due to a faulty switch`,
      `A switch near ${place} is out of order. Engineers are working on it. Allow some extra travel time.`,
    ],
  ),
  maker(
    ['Bus', 'Tram'],
    (line, place) => [
      `${line}: vertraging door een aanrijding`,
      `Door een aanrijding bij ${place} rijden voertuigen later dan gepland. De hulpdiensten zijn ter plaatse.`,
    ],
    (line, place) => [
      `${line}: delays due to a collision`,
      `Because of a collision near ${place} vehicles run later than planned. The emergency services are on site.`,
    ],
  ),
  maker(
    ['Bus', 'Tram'],
    (line, place) => [
      `${line}: vertraging door een foutgeparkeerde auto`,
      `Een auto blokkeert de weg bij ${place}. We laten hem wegslepen.`,
    ],
    (line, place) => [
      `${line}: delays due to a badly parked car`,
      `A car blocks the road near ${place}. It is being towed away.`,
    ],
  ),
  maker(
    ['Bus', 'Tram', 'Metro'],
    (line, place) => [
      `${line}: minder ritten door een defect voertuig`,
      `Bij ${place} staat een defect voertuig. Een deel van de ritten vervalt; de volgende rit neemt je mee.`,
    ],
    (line, place) => [
      `${line}: fewer departures due to a broken-down vehicle`,
      `A vehicle has broken down near ${place}. Some trips are cancelled; please take the next one.`,
    ],
  ),
  maker(
    ['Bus'],
    (line, place) => [
      `${line}: vertraging door drukte op de weg`,
      `Rond ${place} staat het verkeer vast. Bussen rijden later dan gepland.`,
    ],
    (line, place) => [
      `${line}: delays due to heavy traffic`,
      `Traffic is jammed around ${place}. Buses run later than planned.`,
    ],
  ),
  maker(
    ['Metro', 'Train'],
    (line, place) => [
      `${line}: vertraging door een seinstoring`,
      `Door een seinstoring bij ${place} rijden treinstellen langzamer. Houd rekening met extra reistijd.`,
    ],
    (line, place) => [
      `${line}: delays due to a signal failure`,
      `Because of a signal failure near ${place} trains run more slowly. Allow some extra travel time.`,
    ],
  ),
  maker(
    ['Ferry'],
    (line) => [
      `${line}: vertraging door mist op het water`,
      'Door dichte mist varen de veren langzamer dan gewoonlijk.',
    ],
    (line) => [
      `${line}: delays due to fog on the water`,
      'Because of dense fog the ferries sail more slowly than usual.',
    ],
  ),
  maker(
    ['Ferry'],
    (line, place) => [
      `${line}: vertraging door druk scheepvaartverkeer`,
      `Bij ${place} moeten de veren wachten op grote schepen.`,
    ],
    (line, place) => [
      `${line}: delays due to busy shipping`,
      `Near ${place} the ferries have to wait for large ships.`,
    ],
  ),
];

export const worksTexts: TextMaker[] = [
  maker(
    ['Tram', 'Metro', 'Train'],
    (line, place) => [
      `${line}: werkzaamheden aan het spoor`,
      `We vernieuwen het spoor bij ${place}. Voertuigen rijden daar stapvoets, waardoor je reis iets langer duurt.`,
    ],
    (line, place) => [
      `${line}: track works`,
      `We are renewing the track near ${place}. Vehicles pass slowly, so your journey takes a little longer.`,
    ],
  ),
  maker(
    ['Bus', 'Tram'],
    (line, place) => [
      `${line}: omleiding bij ${place}`,
      `De gemeente vernieuwt de straat bij ${place}. De lijn rijdt een kleine omleiding en stopt bij alle haltes.`,
    ],
    (line, place) => [
      `${line}: diversion near ${place}`,
      `The city is renewing the street near ${place}. The line takes a short diversion and serves all of its stops.`,
    ],
  ),
  maker(
    ['Bus', 'Tram'],
    (line, place) => [
      `${line}: werk aan kabels en leidingen`,
      `Bij ${place} ligt de straat open. Er is één rijstrook vrij, waardoor voertuigen op elkaar wachten.`,
    ],
    (line, place) => [
      `${line}: work on cables and pipes`,
      `The street is dug up near ${place}. With one lane open, vehicles have to wait for each other.`,
    ],
  ),
  maker(
    ['Tram', 'Metro'],
    (line, place) => [
      `${line}: vernieuwing van de bovenleiding`,
      `Bij ${place} krijgt de lijn nieuwe bovenleiding. Voertuigen rijden daar overdag langzamer.`,
    ],
    (line, place) => [
      `${line}: new overhead lines`,
      `The line is getting new overhead wires near ${place}. Vehicles run more slowly there during the day.`,
    ],
  ),
  maker(
    ['Bus'],
    (line, place) => [
      `${line}: tijdelijke halte bij ${place}`,
      `Halte ${place} ligt tot het einde van de werkzaamheden vijftig meter verderop. Volg de gele borden.`,
    ],
    (line, place) => [
      `${line}: temporary stop at ${place}`,
      `The stop ${place} has moved fifty metres down the street until the works are finished. Follow the yellow signs.`,
    ],
  ),
  maker(
    ['Ferry'],
    (line, place) => [
      `${line}: baggerwerk bij ${place}`,
      `Bij ${place} wordt de vaargeul uitgediept. De veren varen er met een boog omheen.`,
    ],
    (line, place) => [
      `${line}: dredging near ${place}`,
      `The channel near ${place} is being deepened. The ferries sail round the works.`,
    ],
  ),
  maker(
    ['Bus', 'Tram', 'Metro'],
    (line, place) => [
      `${line}: halte ${place} wordt opgeknapt`,
      `Halte ${place} krijgt een nieuw perron en een nieuw wachthuisje. In- en uitstappen duurt wat langer.`,
    ],
    (line, place) => [
      `${line}: ${place} stop is being refurbished`,
      `The stop ${place} is getting a new platform and shelter. Boarding and alighting take a little longer.`,
    ],
  ),
  maker(
    ['Ferry'],
    (line, place) => [
      `${line}: onderhoud aan de steiger`,
      `De steiger ${place} wordt onderhouden. Volg de borden naar de tijdelijke steiger ernaast.`,
    ],
    (line, place) => [
      `${line}: maintenance of the pier`,
      `The pier ${place} is under maintenance. Follow the signs to the temporary pier next to it.`,
    ],
  ),
];

export const generalNotices: Texts[] = [
  {
    nl: {
      title: 'Nieuwe dienstregeling',
      description: 'Op een aantal lijnen veranderen de vertrektijden. Plan je reis opnieuw voor je vertrekt.',
    },
    en: {
      title: 'New timetable',
      description: 'Departure times change on a number of lines. Plan your journey again before you leave.',
    },
  },
  {
    nl: {
      title: 'Drukte in de binnenstad',
      description: 'Door evenementen in de binnenstad kan het druk zijn in tram, bus en metro.',
    },
    en: {
      title: 'Busy city centre',
      description: 'Because of events in the city centre trams, buses and metros may be crowded.',
    },
  },
];
