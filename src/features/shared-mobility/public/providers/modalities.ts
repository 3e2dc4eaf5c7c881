/*
 * Translates between the planner's transport modes, their type names and the spellings that
 * providers use.
 */
import { type MaasTransport, maasTransportModes } from '@/features/planner/public/transport/modes';
import type { MaasTransportType } from '@/features/planner/public/transport/transportTypes';
import { requireSpelling } from './spelling';

const transportTypes: Record<MaasTransport, MaasTransportType> = {
  publicBicycle: 'PublicBicycle',
  publicElectricBicycle: 'PublicElectricBicycle',
  publicMoped: 'PublicMoped',
};

/**
 * Letter case does not matter here, and text that matches no mode throws.
 */
export function mapToModality(text: string): MaasTransport {
  return requireSpelling(text, maasTransportModes, 'Modality');
}

/**
 * Searches the table backwards and minds letter case, so 'publicmoped' gives undefined instead of
 * throwing.
 */
export function map_MaasTransportType_to_MaasTransport(type: string): MaasTransport | undefined {
  return maasTransportModes.find((modality) => transportTypes[modality] === type);
}

export function map_MaasTransport_to_MaasTransportType(modality?: MaasTransport): MaasTransportType | undefined {
  return modality && transportTypes[modality];
}
