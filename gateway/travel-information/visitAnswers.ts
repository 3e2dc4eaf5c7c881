import type { TravelInformation } from '@/app/travel-information/travelInformation';
import type { Visit } from '@/app/travel-information/visit';
import type { LiveTrip } from '../city/live/LiveTrip';
import type { Stop } from '../city/network/stop';
import type { Desk } from './Desk';
import { someOf } from './failure';

const minute = 60_000;
/** No vehicle is later than this. */
const latest = 40 * minute;

export function visitAnswers(desk: Desk): Pick<TravelInformation, 'getVisits'> {
  return {
    getVisits({ stopCodes, stopType, previewInterval, passageType }) {
      const { stopByCode, quayByCode } = desk.city;
      const now = desk.now();
      const isArrival = passageType === 'Arrival';
      const visits = stopCodes.flatMap((code) => {
        const quay = stopType === 'Physical' ? quayByCode.get(code) : undefined;
        const stop = quay?.stop ?? stopByCode.get(code);
        return (stop ? callsAt(desk, stop, now, previewInterval * minute, isArrival) : [])
          .filter(({ live, call }) => !quay || live.quayAt(call) === quay)
          .map((found) => writeVisit(found, desk));
      });
      return someOf(visits, 'NoVisitsFound', 'Nothing comes here for now');
    },
  };
}

interface Call {
  live: LiveTrip;
  call: number;
  planned: number;
  expected: number;
}

/** What is still to come at the stop, by planned time. */
function callsAt({ timetable, live }: Desk, stop: Stop, now: number, preview: number, isArrival: boolean): Call[] {
  const found: Call[] = [];
  for (const route of stop.lines.flatMap((line) => line.routes)) {
    route.quays.forEach((quay, call) => {
      if (quay.stop !== stop || call === (isArrival ? 0 : route.quays.length - 1)) return;
      for (const trip of timetable.tripsLeaving(route, call, now - latest, now + preview)) {
        const seen = live.see(trip, now);
        const planned = isArrival ? trip.arrivesAt(call) : trip.departsAt(call);
        const expected = isArrival ? seen.arrivesAt(call) : seen.departsAt(call);
        if (expected >= now) found.push({ live: seen, call, planned, expected });
      }
    });
  }
  return found.sort((a, b) => a.planned - b.planned);
}

function writeVisit({ live, call, planned, expected }: Call, { textOf }: Desk): Visit {
  const { route, number } = live.trip;
  const { line } = route;
  const isTrain = line.mode === 'Train';
  return {
    stopCode: route.quays[call]!.stop.code,
    dataOwnerCode: line.operator.code,
    operatorName: line.operator.name,
    // A train goes by its number alone.
    linePlanningNumber: isTrain ? undefined : line.planningNumber,
    publishedLineNumber: isTrain ? undefined : line.number,
    journeyNumber: number,
    transportType: line.mode,
    productFormula: line.productFormula,
    destinationName: live.destination,
    cancelled: live.isCallCancelled(call),
    departureGroup: {
      aimedDateTime: textOf(planned),
      expectedDateTime: live.isFollowed ? textOf(expected) : undefined,
      sideCode: live.quayAt(call).platform,
    },
  };
}
