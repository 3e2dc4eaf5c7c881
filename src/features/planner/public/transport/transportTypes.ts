/*
 * Sorts the transport types of journeys into groups and gives them their names. The lists are the
 * source of both the union types and the checks, so a name added to a list reaches both. The
 * checks compare exact names, and an absent type belongs to no group.
 */
import type { TransportType } from '@/app/travel-information/transportType';
import { i18n } from '@/localisation/v2/i18n';

// Screens offer the types in the order in which they stand here.

export const lineTransportTypes = ['Bus', 'Tram', 'Metro', 'Ferry', 'Train'] as const satisfies TransportType[];
const privateTransportTypes = [
  'Walk',
  'PrivateBicycle',
  'PrivateElectricBicycle',
  'PrivateMoped',
] as const satisfies TransportType[];
const maasTransportTypes = ['PublicBicycle', 'PublicElectricBicycle', 'PublicMoped'] as const satisfies TransportType[];
/**
 * Private types come before shared ones, from 'Walk' to 'PublicMoped'.
 */
export const FirstLastMileTransportTypes = [...privateTransportTypes, ...maasTransportTypes] as const;

export type LineTransportType = (typeof lineTransportTypes)[number];
type PrivateTransportType = (typeof privateTransportTypes)[number];
export type MaasTransportType = (typeof maasTransportTypes)[number];
export type FirstLastMileTransportType = (typeof FirstLastMileTransportTypes)[number];

/**
 * A public taxi counts as public transport but is not in the list of line types, so it is added
 * just for this check.
 */
const publicTypes = isOneOf([...lineTransportTypes, 'PublicTaxi']);
const privateTypes = isOneOf(privateTransportTypes);
const maasTypes = isOneOf(maasTransportTypes);
const typesWithVelunoTicket = isOneOf(['Bus', 'Tram', 'Metro']);

export function isPublicTransportType(type?: string | null): type is LineTransportType | 'PublicTaxi' {
  return publicTypes(type);
}

export function isPrivateTransportType(type?: string | null): type is PrivateTransportType {
  return privateTypes(type);
}

export function isMaasTransportType(type?: string | null): type is MaasTransportType {
  return maasTypes(type);
}

/** Whether the operator's own tickets are valid on it. */
export function acceptsVelunoTicket(type?: string | null): boolean {
  return typesWithVelunoTicket(type);
}

export function getTransportTypeString(type: TransportType): string {
  const names: Partial<Record<TransportType, unknown>> = i18n.planner.options;
  // The own-property test keeps inherited names such as 'toString' from being found, and the
  // string test below turns away nested texts.
  const name = Object.hasOwn(names, type) ? names[type] : undefined;
  return typeof name === 'string' ? name : i18n.planner.options.Unknown;
}

/**
 * This must stay a function declaration: the constants above call it while the module loads,
 * before a const at this place would have its value.
 */
function isOneOf(types: readonly string[]) {
  return (type?: string | null) => type !== undefined && type !== null && types.includes(type);
}
