import type { GroupedLines, TimeTableLine } from '@/app/travel-information/line';
import type { TravelInformation } from '@/app/travel-information/travelInformation';
import { findLine, type Line } from '../city/network/line';
import type { Desk } from './Desk';
import { someOf } from './failure';

type LineQuestions = 'getLinesByOwner' | 'getGroupedLinesByOwner' | 'getLineByNumber';

export function lineAnswers({ city }: Desk): Pick<TravelInformation, LineQuestions> {
  const linesOf = (owner: string) =>
    someOf(
      city.lines.filter(({ operator }) => operator.code === owner).map(writeLine),
      'NoLinesFound',
      `${owner} has no lines`,
    );
  return {
    getLinesByOwner: ({ dataOwnerCode }) => linesOf(dataOwnerCode),

    getGroupedLinesByOwner({ dataOwnerCode }) {
      const groups = new Map<string, GroupedLines>();
      for (const line of linesOf(dataOwnerCode)) {
        const group = groups.get(line.transportType) ?? { transportType: line.transportType, lines: [] };
        groups.set(line.transportType, group);
        group.lines.push(line);
      }
      return [...groups.values()];
    },

    getLineByNumber({ dataOwnerCode, linePlanningNumber }) {
      const line = findLine(city.lines, dataOwnerCode, linePlanningNumber);
      return {
        line: line && writeLine(line),
        routes: (line?.routes ?? []).map(({ direction, quays }) => ({
          direction,
          stops: quays.map(({ stop }) => ({ clusterCode: stop.code, name: stop.name })),
        })),
      };
    },
  };
}

export function writeLine({ operator, number, planningNumber, mode, routes }: Line): TimeTableLine {
  return {
    dataOwnerCode: operator.code,
    linePublicName: number,
    linePlanningNumber: planningNumber,
    transportType: mode,
    operatorName: operator.name,
    modalities: [{ transportType: mode }],
    directionsInformation: routes.map(({ direction, departure, destination }) => ({
      direction,
      departure,
      destination,
    })),
  };
}
