import { answerShapes } from './answerShapes';
import type { ConveyanceDisruption, GetDisruptionsRequest, TransportDisruption } from './disruption';
import type { Journey } from './journey';
import type {
  GetJourneysRequest,
  GetLastMileJourneyByIdRequest,
  GetPlannedJourneyRequest,
  JourneysResponse,
  ValidDateRange,
} from './journeyPlanning';
import type { GetLineByNumberRequest, GetLinesByOwnerRequest, GroupedLines, LineRoute, TimeTableLine } from './line';
import type { GetLocationsRequest, GetNearbyLocationsRequest, JourneyAdviceLocation } from './location';
import type {
  GetStopsByCircleRequest,
  GetStopsByCodesRequest,
  GetStopsByQueryRequest,
  GetStopsByRectangleRequest,
  Stop,
} from './stop';
import { ask } from './travelInformationClient';
import type {
  GetJourneyByNumberRequest,
  GetJourneysByOwnerRequest,
  GetTimeTableJourneyInTimeColumnsRequest,
  GetVehiclePositionRequest,
  JourneysByOwner,
  TimeColumns,
  TimeTableJourney,
  VehiclePosition,
} from './trip';
import type { GetVisitsRequest, Visit } from './visit';

/** Every question that travels to the gateway, with its answer; the gateway answers by the same table. */
export interface TravelInformation {
  getJourneys(request: GetJourneysRequest): JourneysResponse;
  getPlannedJourney(request: GetPlannedJourneyRequest): { journeys: Journey[] };
  getLastMileJourneyById(request: GetLastMileJourneyByIdRequest): { journeys: Journey[] };
  getValidDateRange(): ValidDateRange;

  getLocations(request: GetLocationsRequest): JourneyAdviceLocation[];
  getNearbyLocations(request: GetNearbyLocationsRequest): JourneyAdviceLocation[];

  getStopsByCodes(request: GetStopsByCodesRequest): Stop[];
  getStopsByCircle(request: GetStopsByCircleRequest): Stop[];
  getStopsByRectangle(request: GetStopsByRectangleRequest): Stop[];
  getStopsByQuery(request: GetStopsByQueryRequest): Stop[];
  getFerryStops(): Stop[];

  getLinesByOwner(request: GetLinesByOwnerRequest): TimeTableLine[];
  getGroupedLinesByOwner(request: GetLinesByOwnerRequest): GroupedLines[];
  getLineByNumber(request: GetLineByNumberRequest): { line?: TimeTableLine; routes: LineRoute[] };

  getVisits(request: GetVisitsRequest): Visit[];
  getJourneysByOwner(request: GetJourneysByOwnerRequest): JourneysByOwner;
  getJourneyByNumber(request: GetJourneyByNumberRequest): { journeys: TimeTableJourney[] };
  getTimeTableJourneyInTimeColumns(request: GetTimeTableJourneyInTimeColumnsRequest): TimeColumns;
  getVehiclePosition(request: GetVehiclePositionRequest): VehiclePosition;

  getDisruptions(request: GetDisruptionsRequest): TransportDisruption[];
  getConveyanceDisruptions(request: GetDisruptionsRequest): ConveyanceDisruption[];
}

function asker<Name extends keyof TravelInformation>(name: Name) {
  return (...[request]: Parameters<TravelInformation[Name]>): Promise<ReturnType<TravelInformation[Name]>> =>
    ask(name, request, answerShapes[name]);
}

export function getJourneys(request: GetJourneysRequest, signal?: AbortSignal): Promise<JourneysResponse> {
  return ask('getJourneys', request, answerShapes.getJourneys, signal);
}

export const getPlannedJourney = asker('getPlannedJourney');
export const getLastMileJourneyById = asker('getLastMileJourneyById');
export const getValidDateRange = asker('getValidDateRange');

export const getLocations = asker('getLocations');
export const getNearbyLocations = asker('getNearbyLocations');

export const getStopsByCodes = asker('getStopsByCodes');
export const getStopsByCircle = asker('getStopsByCircle');
export const getStopsByRectangle = asker('getStopsByRectangle');
export const getStopsByQuery = asker('getStopsByQuery');
export const getFerryStops = asker('getFerryStops');

export const getLinesByOwner = asker('getLinesByOwner');
export const getGroupedLinesByOwner = asker('getGroupedLinesByOwner');
export const getLineByNumber = asker('getLineByNumber');

export const getVisits = asker('getVisits');
export const getJourneysByOwner = asker('getJourneysByOwner');
export const getJourneyByNumber = asker('getJourneyByNumber');
export const getTimeTableJourneyInTimeColumns = asker('getTimeTableJourneyInTimeColumns');
export const getVehiclePosition = asker('getVehiclePosition');

export const getDisruptions = asker('getDisruptions');
export const getConveyanceDisruptions = asker('getConveyanceDisruptions');
