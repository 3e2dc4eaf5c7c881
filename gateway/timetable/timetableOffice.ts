import type { LinesResponse } from '@/features/departures/public/lines/TimeTableAPI';
import { theCity } from '../city/theCity';
import type { Office } from '../office';
import { oneOf, record, shortText } from '../schema';
import { writeLine } from '../travel-information/lineAnswers';

const querystring = record({ DataOwnerCode: shortText, Projection: oneOf('0', '1'), Language: oneOf('NL', 'EN') });

export const timetableOffice: Office = (routes) => {
  routes.get<{ Querystring: { DataOwnerCode: string } }>(
    '/timetable/Timetable/Lines',
    { schema: { querystring } },
    async ({ query }): Promise<LinesResponse> => {
      const lines = theCity()
        .lines.filter(({ operator }) => operator.code === query.DataOwnerCode)
        .map(writeLine)
        .map(({ directionsInformation, ...line }) => ({ ...line, directions: directionsInformation }));
      return lines.length > 0 ? { lines } : { errorResponse: { errorMessage: `${query.DataOwnerCode} has no lines` } };
    },
  );
};
