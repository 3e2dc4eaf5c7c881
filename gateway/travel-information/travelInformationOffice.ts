import type { TravelInformation } from '@/app/travel-information/travelInformation';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import { theCity } from '../city/theCity';
import type { Office } from '../office';
import { Desk } from './Desk';
import { disruptionAnswers } from './disruptionAnswers';
import { journeyAnswers } from './journeyAnswers';
import { lineAnswers } from './lineAnswers';
import { locationAnswers } from './locationAnswers';
import { requestSchemas } from './requestSchemas';
import { stopAnswers } from './stopAnswers';
import { tripAnswers } from './tripAnswers';
import { visitAnswers } from './visitAnswers';

/** Answers the questions of the app's travel-information client, each below its own name. */
export const travelInformationOffice: Office = (routes, { clock }) => {
  let answers: TravelInformation | undefined;
  const answer = (question: string, request: unknown) => {
    answers ??= prepareAnswers(new Desk(theCity(), clock));
    return (answers[question as keyof TravelInformation] as (request: unknown) => unknown)(request);
  };

  for (const [question, body] of Object.entries(requestSchemas)) {
    const options = { schema: { body }, attachValidation: true };
    routes.post(`/travel-information/${question}`, options, async (request, reply) => {
      try {
        if (request.validationError) throw new TravelInformationFailure('Unknown', request.validationError.message);
        return answer(question, request.body);
      } catch (error) {
        if (!(error instanceof TravelInformationFailure)) throw error;
        const { errorType, message } = error;
        return reply.status(errorType.startsWith('No') ? 404 : 400).send({ errorType, message });
      }
    });
  }
};

function prepareAnswers(desk: Desk): TravelInformation {
  return {
    ...journeyAnswers(desk),
    ...locationAnswers(desk),
    ...stopAnswers(desk),
    ...lineAnswers(desk),
    ...visitAnswers(desk),
    ...tripAnswers(desk),
    ...disruptionAnswers(desk),
  };
}
