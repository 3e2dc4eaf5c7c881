import type { AffectedLine, DisruptionLanguage, TransportDisruption } from '@/app/travel-information/disruption';
import type { TravelInformation } from '@/app/travel-information/travelInformation';
import type { Disruption } from '../city/live/Disruptions';
import { outagesAt } from '../city/live/outages';
import type { Line } from '../city/network/line';
import type { Desk } from './Desk';

type DisruptionQuestions = 'getDisruptions' | 'getConveyanceDisruptions';

export function disruptionAnswers(desk: Desk): Pick<TravelInformation, DisruptionQuestions> {
  const { city, live, textOf } = desk;
  return {
    getDisruptions: ({ language }) =>
      live.disruptions.known(desk.now()).map((disruption) => writeDisruption(disruption, language, desk)),

    getConveyanceDisruptions: ({ language }) =>
      outagesAt(city, desk.now()).map(({ conveyance, updated, end, texts }) => ({
        id: conveyance.id,
        ...texts[language],
        lines: conveyance.stop.lines.filter(({ mode }) => mode === 'Metro' || mode === 'Train').map(writeAffectedLine),
        exits: conveyance.exits.map((name) => ({ name })),
        conveyance: { type: conveyance.type },
        lastUpdated: textOf(updated),
        endDate: end === undefined ? null : textOf(end),
      })),
  };
}

export function writeDisruption(
  { key, category, lines, start, end, updated, texts }: Disruption,
  language: DisruptionLanguage,
  { textOf }: Desk,
): TransportDisruption {
  return {
    key,
    ...texts[language],
    planningCategory: category,
    affectedLines: lines.map(writeAffectedLine),
    startDate: textOf(start),
    endDate: end === null ? null : textOf(end),
    lastUpdated: textOf(updated),
  };
}

function writeAffectedLine({ mode, number }: Line): AffectedLine {
  return { transportType: mode, publicName: number };
}
