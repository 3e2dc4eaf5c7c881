import { listOf, record, type Shape, text } from './Shape';

const records = listOf(record());
const journeys = listOf(record({ journeyId: text, legs: records, departureDatetime: text, arrivalDatetime: text }));

/** What an answer must at least look like for the screens to read it. A proxy may answer 200 with anything. */
export const answerShapes = {
  getJourneys: record({ journeys }),
  getPlannedJourney: record({ journeys }),
  getLastMileJourneyById: record({ journeys }),
  getValidDateRange: record(),

  getLocations: records,
  getNearbyLocations: records,

  getStopsByCodes: records,
  getStopsByCircle: records,
  getStopsByRectangle: records,
  getStopsByQuery: records,
  getFerryStops: records,

  getLinesByOwner: records,
  getGroupedLinesByOwner: listOf(record({ lines: records })),
  getLineByNumber: record({ routes: records }),

  getVisits: records,
  getJourneysByOwner: record({ journeys: records, disruptions: records }),
  getJourneyByNumber: record({ journeys: records }),
  getTimeTableJourneyInTimeColumns: record({ stops: records }),
  getVehiclePosition: record(),

  getDisruptions: records,
  getConveyanceDisruptions: records,
} satisfies Record<string, Shape>;
