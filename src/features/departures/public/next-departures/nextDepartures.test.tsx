/*
 * Tests how visits become rows and how a row shows and tells its times, without a gateway. The
 * helper below makes a valid tram visit for 12:05, and each case changes only what it is about.
 * Rows are made by the real mapping before they are drawn, so the last test covers both steps.
 */
import { screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { Visit } from '@/app/travel-information/visit';
import { drawView } from '@/testing/drawView';
import { NextDeparture } from './NextDeparture';
import { mapToNextDeparturePropsBuilder } from './NextDepartureProps';

/**
 * Luxon reads these times into its default zone, so expected texts such as '12:05' hold only where
 * that zone is an hour ahead of UTC on this day.
 */
const at = (time: string) => `2026-03-02T${time}+01:00`;

/**
 * `more` is spread last, so a departureGroup in it replaces the times as a whole. The case without
 * times relies on that.
 */
function visit(more: Partial<Visit> = {}, times: Partial<Visit['departureGroup']> = {}): Visit {
  return {
    stopCode: 'LV1',
    dataOwnerCode: 'VELUNO',
    operatorName: 'Veluno',
    linePlanningNumber: '205',
    publishedLineNumber: '5',
    journeyNumber: '1',
    transportType: 'Tram',
    destinationName: 'Korfhof',
    cancelled: false,
    departureGroup: { aimedDateTime: at('12:05:00'), ...times },
    ...more,
  };
}

/**
 * The undefined numbers are there on purpose: a spread copies them as well, and so wipes out those
 * of the tram.
 */
const train: Partial<Visit> = {
  transportType: 'Train',
  dataOwnerCode: 'RAIL',
  operatorName: 'Rail',
  productFormula: 'Sprinter',
  journeyNumber: '0512',
  linePlanningNumber: undefined,
  publishedLineNumber: undefined,
};

const toRows = mapToNextDeparturePropsBuilder('all');

// The last column is the number of rows that remain. The two train cases differ only in their
// platform.
test.each([
  ['without times', visit({ departureGroup: undefined }), 0],
  ['with an empty destination', visit({ destinationName: '' }), 0],
  ['without a destination', visit({ destinationName: undefined }), 1],
  ['without a public number', visit({ publishedLineNumber: undefined }), 0],
  ['without a planning number', visit({ linePlanningNumber: undefined }), 0],
  ['of a train without a platform', visit(train), 0],
  ['of a train without numbers', visit(train, { sideCode: '2' }), 1],
])('a visit %s', (_, one, rows) => {
  expect(toRows([one])).toHaveLength(rows);
});

test('the soonest come first, by the time at which they will really leave, and only valid ones count', () => {
  // 'late' is planned before the others that count but leaves at 12:09, 'early' moves up to 12:03,
  // and 'a' and 'b' both stay at 12:05, as an empty expected time counts as none.
  const visits = [
    visit({ journeyNumber: 'late' }, { aimedDateTime: at('12:01:00'), expectedDateTime: at('12:09:00') }),
    visit({ journeyNumber: 'invalid', destinationName: '' }, { aimedDateTime: at('12:00:00') }),
    visit({ journeyNumber: 'a' }, { expectedDateTime: '' }),
    visit({ journeyNumber: 'b' }),
    visit({ journeyNumber: 'early' }, { expectedDateTime: at('12:03:00') }),
  ];
  // With a limit of three, 'late' falls off as the fourth. The invalid visit is planned first of
  // all, so it would take a place if the cut came before the check. The tie between 'a' and 'b'
  // keeps its order, as sorting is stable.
  const rows = mapToNextDeparturePropsBuilder(3)(visits);
  expect(rows.map(({ routeProps }) => routeProps.journeyNumber)).toEqual(['early', 'a', 'b']);
});

test('a train goes by its operator, and belongs to the line of its number’s series', () => {
  // Journey '0512' gives line '5'. The operating date has milliseconds because Luxon writes them
  // out.
  expect(toRows([visit(train, { sideCode: '2' })])).toMatchObject([
    { lineNumber: 'RAIL', routeProps: { linePlanningNumber: '5', operatingDate: at('12:05:00.000') } },
  ]);
});

// 59 seconds of delay change neither the time nor the minutes, two minutes bring up a second time,
// and a departure that has passed reads '<1 min.'.
test.each([
  [visit({}, { expectedDateTime: at('12:05:59') }), ['12:05'], 'Tram 5, Korfhof, 12:05, 5 min.'],
  [visit({}, { expectedDateTime: at('12:07:00') }), ['12:05', '12:07'], 'Tram 5, Korfhof, 12:07, 7 min.'],
  [visit({}, { aimedDateTime: at('11:59:00') }), ['11:59'], 'Tram 5, Korfhof, 11:59, <1 min.'],
  [
    visit({ ...train, cancelled: true }, { sideCode: '2' }),
    ['12:05'],
    'Rail Sprinter, Korfhof, 12:05, This trip has been canceled, Platform 2',
  ],
])('row %# shows its times and tells them', async (one, times, label) => {
  const noon = DateTime.fromISO(at('12:00:00'));
  await drawView(<NextDeparture {...toRows([one])[0]!} currentDateTime={noon} onPress={() => {}} />);
  // The pattern fits the test IDs of the single, the planned and the real time alike, and they
  // come in drawing order, so the planned one is first.
  expect(screen.getAllByTestId(/departure-time$/).map(({ children }) => children[0])).toEqual(times);
  expect(screen.getByRole('button').props.accessibilityLabel).toBe(label);
});
