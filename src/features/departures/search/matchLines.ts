import type { GroupedLines, TimeTableLine } from '@/app/travel-information/line';
import type { TransportType } from '@/app/travel-information/transportType';

export type ByTransportType<Line> = Partial<Record<TransportType, Line[]>>;

const wordsForAnyLine = ['', 'lijn', 'line'];

const wordsByType: ByTransportType<string> = {
  Bus: ['bus', 'n'],
  Tram: ['tram'],
  Metro: ['metro', 'subway', 'underground'],
  Ferry: ['veer', 'pont', 'boot', 'veerboot', 'veerpont', 'ferry', 'f'],
  Train: ['trein', 'train'],
};

/** The lines that a text such as "5", "tram 5" or "N31" may mean. */
export function matchLines(searchText: string, groups: readonly GroupedLines[]): ByTransportType<TimeTableLine> {
  const [, word = '', digits] = /^([a-z]*)\s*(\d+)/.exec(searchText.toLowerCase()) ?? [];
  if (digits === undefined) return {};
  const matches = groups
    .filter(({ transportType }) => wordsForAnyLine.includes(word) || wordsByType[transportType]?.includes(word))
    .map(({ transportType, lines }) => ({
      transportType,
      lines: lines.filter(({ linePublicName }) => linePublicName.includes(digits)),
    }))
    .filter(({ lines }) => lines.length > 0);
  return Object.fromEntries(matches.map(({ transportType, lines }) => [transportType, lines]));
}
