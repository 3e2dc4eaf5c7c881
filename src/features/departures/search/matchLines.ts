/*
 * Finds lines by the number in a typed text, narrowed by the words or letters before it. Lines are
 * grouped by transport type, and types without a match are left out.
 */
import type { GroupedLines, TimeTableLine } from '@/app/travel-information/line';
import type { TransportType } from '@/app/travel-information/transportType';

export type ByTransportType<Line> = Partial<Record<TransportType, Line[]>>;

/**
 * The empty string stands for a part that wasn't typed, which then excludes no type.
 */
const wordsForAnyLine = ['', 'lijn', 'line'];

const wordsByType: ByTransportType<string> = {
  Bus: ['bus', 'n'],
  Tram: ['tram'],
  Metro: ['metro', 'subway', 'underground'],
  Ferry: ['veer', 'pont', 'boot', 'veerboot', 'veerpont', 'ferry', 'f', 'v'],
  Train: ['trein', 'train'],
};

/** The lines that a text such as "5", "tram 5", "N31" or "Bus N31" may mean. */
export function matchLines(searchText: string, groups: readonly GroupedLines[]): ByTransportType<TimeTableLine> {
  // "Bus N31" gives word "bus", letters "n" and digits "31"; "Lijn5" gives no word, letters "lijn"
  // and digits "5". Text after the digits is ignored, and without a match digits stays undefined.
  const [, word = '', letters = '', digits] = /^(?:([a-z]+)\s+)?([a-z]*)(\d+)/.exec(searchText.toLowerCase()) ?? [];
  if (digits === undefined) return {};
  // Word and letters must both fit the type. Digits may sit anywhere in the name, so "5" also
  // finds 15.
  const matches = groups
    .filter(({ transportType }) => [word, letters].every((each) => canMean(each, transportType)))
    .map(({ transportType, lines }) => ({
      transportType,
      lines: lines.filter(({ linePublicName }) => linePublicName.includes(digits)),
    }))
    .filter(({ lines }) => lines.length > 0);
  return Object.fromEntries(matches.map(({ transportType, lines }) => [transportType, lines]));
}

function canMean(word: string, type: TransportType): boolean {
  return wordsForAnyLine.includes(word) || Boolean(wordsByType[type]?.includes(word));
}
