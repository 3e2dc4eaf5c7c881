/*
 * Turns a line record of the timetable service into the app's own line, with other names for its
 * numbers and each transport type mapped to a public mode.
 */
import { isNotEmptyArray, type NotEmptyArray } from '@/app/lists/lists';
import { mapToPublicModeOfTransport, type PublicModeOfTransport } from '@/features/planner/public/transport/modes';

export interface LineDto {
  dataOwnerCode: string;
  linePublicName: string;
  linePlanningNumber: string;
  directions: unknown;
  modalities: { transportType: string }[];
}

/** A line of the operator's timetable service. */
export interface Line {
  dataOwnerCode: string;
  /** The number that travellers know. */
  lineName: string;
  /** The operator's own number. */
  internalLineName: string;
  /**
   * Handed on as received, so a reader has to narrow it first.
   */
  directions: unknown;
  modesOfTransport: NotEmptyArray<PublicModeOfTransport>;
}

export function mapLineDtoToDomain(dto: LineDto): Line {
  // The order of the modalities is kept, and it matters: TimeTableServiceV1 sorts by the first
  // mode.
  const modes = dto.modalities.map(({ transportType }) => mapToPublicModeOfTransport(transportType));
  return {
    dataOwnerCode: dto.dataOwnerCode,
    lineName: dto.linePublicName,
    internalLineName: dto.linePlanningNumber,
    directions: dto.directions,
    modesOfTransport: isNotEmptyArray(modes) ? modes : ['unknown'],
  };
}
