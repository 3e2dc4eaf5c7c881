import type { TravelInformation } from '@/app/travel-information/travelInformation';
import { flag, listOf, moment, numberBetween, oneOf, record, type Schema, shortText } from '../schema';

const latitude = numberBetween(-90, 90);
const longitude = numberBetween(-180, 180);
const minutes = numberBetween(0, 24 * 60);
const speed = numberBetween(1, 100);
const journeyId = { type: 'string', maxLength: 4000 };
const stopCodes = listOf(shortText, 500);
const locationTypes = listOf(oneOf('Stop', 'Station', 'Place', 'Street', 'Address', 'Postcode', 'Poi', 'LatLong'));
const language = oneOf('nl', 'en');
const line = { dataOwnerCode: shortText, linePlanningNumber: shortText };
const mile = oneOf(
  'Walk',
  'PrivateBicycle',
  'PrivateElectricBicycle',
  'PrivateMoped',
  'PublicBicycle',
  'PublicElectricBicycle',
  'PublicMoped',
);

const getJourneys = record(
  {
    requestType: oneOf('Departure', 'Arrival', 'Earlier', 'Later'),
    fromId: shortText,
    toId: shortText,
    datetime: moment,
  },
  {
    viaId: { ...shortText, nullable: true },
    state: { type: 'string', pattern: '^(\\d{13}/\\d{13})?$' },
    interchangeTime: minutes,
    planWithAccessibility: flag,
    isVelunoOnly: flag,
    isStrictTravel: flag,
    excludedTravelTransportTypes: listOf(shortText),
    firstMile: mile,
    firstMileOptionsLessWalking: flag,
    firstMileOptionsUserSpeed: speed,
    firstMileOptionsUserMaxTravelTime: minutes,
    firstMileOptionsPickupLocation: shortText,
    lastMile: mile,
    lastMileOptionsLessWalking: flag,
    lastMileOptionsUserSpeed: speed,
    lastMileOptionsUserMaxTravelTime: minutes,
  },
);

/** What each question must bring, as far as its answer reads it. */
export const requestSchemas: Record<keyof TravelInformation, Schema> = {
  getJourneys,
  getPlannedJourney: record({ journeyId }),
  getLastMileJourneyById: record({ journeyId, pickupLocation: shortText, includeVehicleDropOff: flag }),
  getValidDateRange: record({}),

  getLocations: record({ query: shortText }, { locationTypes }),
  getNearbyLocations: record({ locationId: shortText, locationTypes }),

  getStopsByCodes: record({ stopCodes }, { includeDetails: flag, includePhysicalStops: flag }),
  getStopsByCircle: record({ latitude, longitude, radius: { type: 'number', minimum: 0 } }),
  // The edges of a map that is zoomed far out lie beyond the globe's.
  getStopsByRectangle: record({
    minLatitude: { type: 'number' },
    maxLatitude: { type: 'number' },
    minLongitude: { type: 'number' },
    maxLongitude: { type: 'number' },
  }),
  getStopsByQuery: record({ searchString: shortText }, { includeDetails: flag }),
  getFerryStops: record({}),

  getLinesByOwner: record({ dataOwnerCode: shortText }),
  getGroupedLinesByOwner: record({ dataOwnerCode: shortText }),
  getLineByNumber: record(line),

  getVisits: record({ stopCodes, previewInterval: minutes }),
  getJourneysByOwner: record({ ...line, datetime: moment }),
  getJourneyByNumber: record({ ...line, journeyNumber: shortText, datetime: moment }),
  getTimeTableJourneyInTimeColumns: record({ ...line, direction: oneOf('Inbound', 'Outbound'), startDateTime: moment }),
  getVehiclePosition: record({ ...line, journeyNumber: shortText, operatingDate: moment }),

  getDisruptions: record({ language }),
  getConveyanceDisruptions: record({ language }),
};
