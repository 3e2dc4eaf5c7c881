/*
 * Translates a planning into the request format of the travel information and sends it. Everything
 * that can still move, the current position and "now", is read while the request is built, so each
 * call asks about the present unless the moment was fixed before. Missing options leave their
 * fields undefined.
 */
import type { DateTime } from 'luxon';
import { toApiDateTimeString } from '@/app/formatting/dateTexts';
import type {
  GetJourneysRequest,
  JourneyRequestType,
  JourneysResponse,
} from '@/app/travel-information/journeyPlanning';
import type { TransportType } from '@/app/travel-information/transportType';
import { getJourneys } from '@/app/travel-information/travelInformation';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { isMaasTransportType } from '../transport/transportTypes';
import type { JourneyDateTime } from './JourneyDateTime';
import type { JourneyOptions } from './JourneyOptions';

export interface PlanJourneysRequest {
  requestType: JourneyRequestType;
  locationFrom: PlanJourneyLocation;
  locationTo: PlanJourneyLocation;
  dateTime: JourneyDateTime;
  /** Of the neighbouring page, for "Earlier" and "Later". */
  requestState?: string;
  journeyOptions?: JourneyOptions;
}

/**
 * Being async, it turns an error thrown while building the request, such as an unavailable current
 * position, into a rejected promise, so callers handle failures in one place.
 */
export async function planJourneys(request: PlanJourneysRequest, signal?: AbortSignal): Promise<JourneysResponse> {
  return getJourneys(toGetJourneysRequest(request), signal);
}

export function toGetJourneysRequest(request: PlanJourneysRequest): GetJourneysRequest {
  const { requestType, locationFrom, locationTo, dateTime, requestState, journeyOptions: options } = request;
  // Looked up before the request is put together, so a transport type without limits stops the
  // planning here.
  const lastMile = options && limitsOf(options, options.lastMile);
  const firstMile = options && limitsOf(options, options.firstMile);
  // A via that is absent is sent as null. One shared vehicle, on either leg, makes the travel
  // strict, and the pickup field exists only when a place was chosen. The moment must be a valid
  // DateTime, as the cast merely asserts it.
  return {
    requestType,
    fromId: locationFrom.planId,
    toId: locationTo.planId,
    viaId: options?.via?.planId ?? null,
    datetime: toApiDateTimeString(dateTime.toDateTime() as DateTime<true>),
    state: requestState,
    showCrowdingIndicator: true,
    fareType: 'FareInfo',
    includeRoute: true,
    lastMileOptionsLessWalking: options?.lessWalking,
    firstMileOptionsLessWalking: options?.lessWalking,
    interchangeTime: options?.extraTransferTimeInMinutes,
    planWithAccessibility: options?.accessibleJourney,
    isVelunoOnly: options?.onlyVelunoTransport,
    excludedTravelTransportTypes: options?.excludedTransportTypes,
    lastMileOptionsUserSpeed: lastMile?.speed,
    lastMileOptionsUserMaxTravelTime: lastMile?.maxTravelTime,
    firstMileOptionsUserSpeed: firstMile?.speed,
    firstMileOptionsUserMaxTravelTime: firstMile?.maxTravelTime,
    firstMile: options?.firstMile,
    lastMile: options?.lastMile,
    isStrictTravel: isMaasTransportType(options?.firstMile) || isMaasTransportType(options?.lastMile),
    ...(options?.firstMileMaasLocationId && { firstMileOptionsPickupLocation: options.firstMileMaasLocationId }),
  };
}

function limitsOf({ maxTravelTimeAndSpeedCollection: collection }: JourneyOptions, type: TransportType) {
  // Counts own keys only, so a type named like an inherited member finds nothing and ends in the
  // error below.
  const limits = Object.hasOwn(collection, type) ? collection[type as keyof typeof collection] : undefined;
  if (!limits) throw new Error(`The travel options hold no speed for ${type}`);
  return limits;
}
