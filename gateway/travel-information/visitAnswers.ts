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
    getVisits({ stopCodes, previewInterval }) {
      const now = desk.now();
      const departures = stopCodes
        .map((code) => desk.city.stopByCode.get(code))
        .flatMap((stop) => (stop ? departuresFrom(stop, desk, now, previewInterval * minute) : []))
        .sort((a, b) => a.planned - b.planned);
      return someOf(departures, 'NoVisitsFound', 'Nothing leaves here for now').map((each) => writeVisit(each, desk));
    },
  };
}

interface Departure {
  live: LiveTrip;
  call: number;
  planned: number;
}

/** What is still to leave the stop. */
function departuresFrom(stop: Stop, { timetable, live }: Desk, now: number, preview: number): Departure[] {
  const found: Departure[] = [];
  for (const route of stop.lines.flatMap((line) => line.routes)) {
    route.quays.slice(0, -1).forEach((quay, call) => {
      if (quay.stop !== stop) return;
      for (const trip of timetable.tripsLeaving(route, call, now - latest, now + preview)) {
        const seen = live.see(trip, now);
        if (seen.departsAt(call) >= now) found.push({ live: seen, call, planned: trip.departsAt(call) });
      }
    });
  }
  return found;
}

function writeVisit({ live, call, planned }: Departure, { textOf }: Desk): Visit {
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
      expectedDateTime: live.isFollowed ? textOf(live.departsAt(call)) : undefined,
      sideCode: live.quayAt(call).platform,
    },
  };
}
