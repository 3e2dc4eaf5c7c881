/*
 * Sums up lines as one label per pair of operator and transport type, with each public line name
 * once.
 */
import { groupBy, onlyUnique } from '@/app/lists/lists';
import type { TimeTableLine } from '@/app/travel-information/line';
import type { OperatorLinesLabelProps } from '@/design-system/cards/OperatorLinesLabel';

export function groupByTransportTypeAndOperator(lines: readonly TimeTableLine[]): OperatorLinesLabelProps[] {
  // Owner `X` with type `Bus` gives the key `XBus`, so the same owner's trams form another group.
  const groups = groupBy(lines, ({ dataOwnerCode, transportType }) => `${dataOwnerCode}${transportType}`);
  // Reading `group[0]` relies on a group having at least one line.
  return Object.values(groups).map((group) => ({
    transportType: group[0]!.transportType,
    operatorCode: group[0]!.dataOwnerCode,
    lineNames: group.map(({ linePublicName }) => linePublicName).filter(onlyUnique),
  }));
}
