import { groupBy } from '@/app/lists/lists';

/** Lines, stops and shared vehicles name their modes in lower case, unlike the transport types of journeys. */
const publicTransportModes = ['bus', 'tram', 'subway', 'ferry', 'train'] as const;
export const maasTransportModes = ['publicBicycle', 'publicElectricBicycle', 'publicMoped'] as const;

export type PublicModeOfTransport = (typeof publicTransportModes)[number] | 'unknown';
export type MaasTransport = (typeof maasTransportModes)[number];

const modesByName = new Map<string, PublicModeOfTransport>([
  ['bus', 'bus'],
  ['trein', 'train'],
  ['train', 'train'],
  ['tram', 'tram'],
  ['metro', 'subway'],
  ['subway', 'subway'],
  ['ferry', 'ferry'],
  ['veerboot', 'ferry'],
]);

const lineOrder: (string | undefined)[] = ['subway', 'tram', 'bus', 'ferry'];

export function isMaasTransport(mode?: string | null): mode is MaasTransport {
  return maasTransportModes.some((known) => known === mode);
}

export function mapToPublicModeOfTransport(name: string): PublicModeOfTransport {
  return modesByName.get(name.toLowerCase()) ?? 'unknown';
}

/** Lines by their first mode: metro, tram, bus and ferry, after any other mode. */
export function getOrderedGroupLines<Line extends { modesOfTransport: readonly PublicModeOfTransport[] }>(
  lines: readonly Line[],
): Partial<Record<PublicModeOfTransport, Line[]>> {
  const rank = (line: Line) => lineOrder.indexOf(line.modesOfTransport[0]);
  return groupBy(
    [...lines].sort((a, b) => rank(a) - rank(b)),
    (line) => line.modesOfTransport[0] ?? 'unknown',
  );
}
