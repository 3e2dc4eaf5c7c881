import { listOf, record, type Shape, text } from './Shape';

const records = listOf(record());
const journeys = listOf(record({ journeyId: text, legs: records, departureDatetime: text, arrivalDatetime: text }));
const stops = listOf(record({ stopCode: text, coordinate: record(), stopCategories: listOf(text) }));
const trips = listOf(record({ calls: listOf(record({ stop: record({ coordinate: record() }) })) }));

/** What an answer must at least look like for the screens to read it. A proxy may answer 200 with anything. */
export const answerShapes = {
  getJourneys: record({ journeys }),
  getPlannedJourney: record({ journeys }),
  getLastMileJourneyById: record({ journeys }),
  getValidDateRange: record(),

  getLocations: records,
  getNearbyLocations: records,

  getStopsByCodes: stops,
  getStopsByCircle: stops,
  getStopsByRectangle: stops,
  getStopsByQuery: stops,
  getFerryStops: stops,

  getLinesByOwner: records,
  getGroupedLinesByOwner: listOf(record({ lines: records })),
  getLineByNumber: record({ routes: records }),

  getVisits: records,
  getJourneysByOwner: record({ journeys: records, disruptions: records }),
  getJourneyByNumber: record({ journeys: trips }),
  getTimeTableJourneyInTimeColumns: record({ stops: records }),
  getVehiclePosition: record(),

  getDisruptions: listOf(record({ affectedLines: records })),
  getConveyanceDisruptions: listOf(record({ lines: records, exits: records, conveyance: record() })),
} satisfies Record<string, Shape>;
