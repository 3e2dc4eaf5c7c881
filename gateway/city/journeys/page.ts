import type { GetJourneysRequest } from '@/app/travel-information/journeyPlanning';
import { onFoot } from './mile';
import type { Plan } from './Plan';
import type { Planning } from './Planning';
import type { Question } from './question';

/** Plans by departure. */
export interface Page {
  plans: Plan[];
  /** The one that fits the requested moment best. */
  preferred?: Plan;
}

const length = 6;
/** How many of them lie on the other side of the requested moment, so that travellers see what they just miss. */
const beyond = 2;
const minute = 60_000;

export function makePage({ requestType, state = '' }: GetJourneysRequest, planning: Planning, moment: number): Page {
  const [first = moment, last = moment] = state ? state.split('/').map(Number) : [];
  if (requestType === 'Earlier') return { plans: planning.before(first, length) };
  if (requestType === 'Later') return { plans: planning.from(last + minute, length) };
  return requestType === 'Arrival' ? arrivingBy(planning, moment) : leavingFrom(planning, moment);
}

function leavingFrom(planning: Planning, moment: number): Page {
  const [missed, coming] = [planning.before(moment, beyond), planning.from(moment, length)];
  return { plans: [...missed, ...coming], preferred: coming[0] };
}

function arrivingBy(planning: Planning, moment: number): Page {
  const latest = planning.latestDeparture(moment);
  if (latest === undefined) return { plans: [] };
  const inTime = planning.before(latest + minute, length);
  const preferred = inTime.findLast(({ arrival }) => arrival <= moment);
  return { plans: [...inTime, ...planning.from(latest + minute, beyond)], preferred };
}

/** Adds the walk to a first page, where a traveller can go all the way on foot. */
export function addWalk(page: Page, { from, to, walk }: Question, request: GetJourneysRequest, moment: number): Page {
  if (walk === undefined || request.requestType === 'Earlier' || request.requestType === 'Later') return page;
  const isArrival = request.requestType === 'Arrival';
  const departure = isArrival ? moment - walk * minute : moment;
  const onWay: Plan = {
    places: [from.id, to.id],
    departure,
    arrival: departure + walk * minute,
    isAlternative: false,
    stages: [{ first: onFoot(walk), rides: [] }],
  };
  const { preferred } = page;
  const isRideBetter = preferred && (isArrival ? preferred.departure > departure : preferred.arrival < onWay.arrival);
  return {
    plans: [...page.plans, onWay].sort((a, b) => a.departure - b.departure),
    preferred: isRideBetter ? preferred : onWay,
  };
}
