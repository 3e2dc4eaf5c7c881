/*
 * Turns visits from the travel information into rows for a list of departures, and a row into the
 * options that open its trip. Visits are checked, mapped, sorted and only then cut to the limit,
 * so a visit that can't be shown never takes the place of one that can. The real time decides the
 * order, while the key and the trip options hold on to the planned time.
 */
import { DateTime } from 'luxon';
import { parseMoment } from '@/app/formatting/dateTexts';
import { compareDateTimes } from '@/app/lists/comparators';
import { notEmpty } from '@/app/lists/lists';
import type { DepartureRouteOptions } from '@/app/navigation/lineOptions';
import type { TransportType } from '@/app/travel-information/transportType';
import type { Visit } from '@/app/travel-information/visit';

/** One row of a list of departures. */
export interface NextDepartureProps {
  /** For a train, the code of its operator. */
  lineNumber: string;
  lineDestination: string;
  sideCode?: string;
  plannedDepartureTime: DateTime;
  /**
   * Absent when no live time is known; getDepartureTime then falls back on the planned one.
   */
  actualDepartureTime?: DateTime;
  transportType: TransportType;
  /**
   * Filled for trains only.
   */
  productFormula?: string;
  isCancelled: boolean;
  routeProps: NextDepartureRouteProps;
}

/** What it takes to open the trip of a departure. */
interface NextDepartureRouteProps {
  dataOwnerCode: string;
  journeyNumber: string;
  /** The planned departure, as ISO text with time and offset. */
  operatingDate: string;
  stopClusterCode: string;
  linePlanningNumber: string;
  operatorName: string;
}

/**
 * A number is the most rows to keep, counted after sorting.
 */
export type DeparturesLimit = 'all' | number;

/**
 * Lets the mapping read the times without a check, once the guard below has passed the visit.
 */
type ValidVisit = Visit & Required<Pick<Visit, 'departureGroup'>>;

/**
 * A train has to have a platform but may lack both line numbers, since its row uses the operator's
 * code and its planning number can be worked out. Other visits need both numbers and both codes.
 * An empty destination is refused, but a missing one passes and becomes an empty text.
 */
function isValidVisitForNextDepartureProps(visit: Visit): visit is ValidVisit {
  if (!visit.departureGroup?.aimedDateTime || visit.destinationName === '') return false;
  if (visit.transportType === 'Train') return notEmpty(visit.departureGroup.sideCode);
  return (
    notEmpty(visit.linePlanningNumber) &&
    notEmpty(visit.publishedLineNumber) &&
    visit.dataOwnerCode !== '' &&
    visit.journeyNumber !== ''
  );
}

/**
 * Expects a visit that passed the guard above. That is why the public number of anything but a
 * train can be taken as present.
 */
function mapVisitToNextDepartureProps(visit: ValidVisit): NextDepartureProps {
  const { dataOwnerCode, journeyNumber, operatorName, transportType } = visit;
  const { aimedDateTime, expectedDateTime, sideCode } = visit.departureGroup;
  const isTrain = transportType === 'Train';
  const plannedDepartureTime = DateTime.fromISO(aimedDateTime);
  // Luxon's toISO gives null for an invalid time, in which case the received text goes along as
  // the operating date.
  return {
    lineNumber: isTrain ? dataOwnerCode : visit.publishedLineNumber!,
    lineDestination: visit.destinationName ?? '',
    sideCode: sideCode ?? undefined,
    plannedDepartureTime,
    actualDepartureTime: parseMoment(expectedDateTime),
    transportType,
    productFormula: isTrain ? visit.productFormula : undefined,
    isCancelled: visit.cancelled,
    routeProps: {
      dataOwnerCode,
      journeyNumber,
      operatingDate: plannedDepartureTime.toISO() ?? aimedDateTime,
      stopClusterCode: visit.stopCode,
      linePlanningNumber: visit.linePlanningNumber ?? getTrainLinePlanningNumber(journeyNumber),
      operatorName,
    },
  };
}

/** Trains run in series of a hundred: train 3512 belongs to line 35. */
function getTrainLinePlanningNumber(journeyNumber: string): string {
  // '0512' loses its last two digits and leaves '05', which gives '5'. A number of one or two
  // digits leaves nothing to parse, and the NaN becomes '0'.
  return String(Number.parseInt(journeyNumber.slice(0, -2), 10) || 0);
}

/** Turns visits into rows, in the order in which they will really leave. */
export function mapToNextDeparturePropsBuilder(limit: DeparturesLimit) {
  // The filter makes a new array, so sorting in place doesn't disturb the visits in the query's
  // cache. An undefined end lets slice keep all rows.
  return (visits: readonly Visit[]): NextDepartureProps[] =>
    visits
      .filter(isValidVisitForNextDepartureProps)
      .map(mapVisitToNextDepartureProps)
      .sort((a, b) => compareDateTimes(getDepartureTime(a), getDepartureTime(b)))
      .slice(0, limit === 'all' ? undefined : limit);
}

export function getDepartureTime({ actualDepartureTime, plannedDepartureTime }: NextDepartureProps): DateTime {
  return actualDepartureTime ?? plannedDepartureTime;
}

/**
 * Uses the planned time and not the real one, so that a row stays the same to React while its
 * delay changes.
 */
export function getNextDepartureKey(row: NextDepartureProps): string {
  return [row.lineNumber, row.lineDestination, row.plannedDepartureTime.toISO(), row.routeProps.journeyNumber].join(
    '-',
  );
}

/**
 * The stop goes along twice, as the stop of the trip and as the one that is selected.
 */
export function toDepartureRouteOptions(row: NextDepartureProps): DepartureRouteOptions {
  return {
    ...row.routeProps,
    lineName: row.lineNumber,
    transportType: row.transportType,
    selectedStopClusterCode: row.routeProps.stopClusterCode,
    productFormula: row.productFormula,
  };
}
