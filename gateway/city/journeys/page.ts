import type { GetJourneysRequest } from '@/app/travel-information/journeyPlanning';
import { onFoot } from './mile';
import type { Plan } from './Plan';
import type { Planning } from './Planning';
import type { Question } from './question';

/** Plans by departure. */
export interface Page {
  plans: Plan[];
  /** Those that fit the requested moment, the best first. */
  fitting: Plan[];
  /** The first and the last departure that were looked at: where the neighbouring pages begin. */
  edges: [first: number, last: number];
}

const length = 6;
/** How many of them lie on the other side of the requested moment, so that travellers see what they just miss. */
const beyond = 2;
const minute = 60_000;
/** Travel time that one gladly spends to change once less. */
const worthOfChange = 12 * minute;

export function makePage({ requestType, state = '' }: GetJourneysRequest, planning: Planning, moment: number): Page {
  const [first = moment, last = moment] = state ? state.split('/').map(Number) : [];
  if (requestType === 'Earlier') return bind(planning.before(first, length), moment);
  if (requestType === 'Later') return bind(planning.from(last + minute, length), moment);
  if (requestType === 'Departure') {
    const page = bind([...planning.before(moment, beyond), ...planning.from(moment, length)], moment);
    return { ...page, fitting: page.plans.filter(({ departure }) => departure >= moment) };
  }
  const latest = planning.latestDeparture(moment) ?? moment;
  const page = bind([...planning.before(latest + minute, length), ...planning.from(latest + minute, beyond)], moment);
  return { ...page, fitting: page.plans.filter(({ arrival }) => arrival <= moment).reverse() };
}

function bind(found: Plan[], moment: number): Page {
  const edges: Page['edges'] = [found[0]?.departure ?? moment, found.at(-1)?.departure ?? moment];
  return { plans: worthwhile(found), fitting: [], edges };
}

/** Leaves out who travels or walks much longer only to change less often than somebody else on the page. */
function worthwhile(plans: Plan[]): Plan[] {
  return plans.filter((plan) =>
    plans.every((other) => {
      const isBeaten = other.departure >= plan.departure && other.arrival <= plan.arrival;
      return (
        !isBeaten || burdenOf(plan) - burdenOf(other) <= worthOfChange * Math.max(0, ridesIn(other) - ridesIn(plan))
      );
    }),
  );
}

/** Travel time in which every minute on foot counts twice. */
function burdenOf({ departure, arrival, stages }: Plan): number {
  const walked = stages.reduce((sum, { first, last }) => sum + first.walk + (last?.walk ?? 0), 0);
  return arrival - departure + walked * minute;
}

function ridesIn({ stages }: Plan): number {
  return stages.reduce((sum, { rides }) => sum + rides.length, 0);
}

/** Adds the walk to a first page, where a traveller can go all the way on foot. */
export function addWalk(page: Page, { from, to, walk }: Question, request: GetJourneysRequest, moment: number): Page {
  if (walk === undefined || request.requestType === 'Earlier' || request.requestType === 'Later') return page;
  const isArrival = request.requestType === 'Arrival';
  const departure = isArrival ? Math.floor(moment / minute - walk) * minute : Math.ceil(moment / minute) * minute;
  const onWay: Plan = {
    places: [from.id, to.id],
    departure,
    arrival: departure + walk * minute,
    isAlternative: false,
    stages: [{ first: onFoot(walk), rides: [] }],
  };
  const isBetter = (plan: Plan) => (isArrival ? plan.departure > departure : plan.arrival < onWay.arrival);
  return {
    ...page,
    plans: [...page.plans, onWay].sort((a, b) => a.departure - b.departure),
    fitting: [...page.fitting.filter(isBetter), onWay],
  };
}
