import type { TravelInformation } from '@/app/travel-information/travelInformation';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import { theCity } from '../city/theCity';
import type { Office } from '../office';
import { Desk } from './Desk';
import { disruptionAnswers } from './disruptionAnswers';
import { journeyAnswers } from './journeyAnswers';
import { lineAnswers } from './lineAnswers';
import { locationAnswers } from './locationAnswers';
import { stopAnswers } from './stopAnswers';
import { tripAnswers } from './tripAnswers';
import { visitAnswers } from './visitAnswers';

/** Answers the questions of the app's travel-information client, each below its own name. */
export const travelInformationOffice: Office = (routes, { clock }) => {
  let answers: TravelInformation | undefined;

  routes.post<{ Params: { question: string } }>('/travel-information/:question', async (request, reply) => {
    answers ??= prepareAnswers(new Desk(theCity(), clock));
    const { question } = request.params;
    if (!Object.hasOwn(answers, question)) {
      return reply.status(404).send({ errorType: 'Unknown', message: `No such question: ${question}` });
    }
    try {
      return (answers as unknown as Record<string, (argument: unknown) => unknown>)[question]!(request.body ?? {});
    } catch (error) {
      if (!(error instanceof TravelInformationFailure)) throw error;
      const { errorType, message } = error;
      return reply.status(errorType.startsWith('No') ? 404 : 400).send({ errorType, message });
    }
  });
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
