import { Log } from '@/app/log/Log';
import type { RootState } from '@/app/store/RootState';

/** The part of the state that the push topics follow. */
export type TopicState = ReturnType<typeof selectTopicState>;

export function selectTopicState({ pingel, mijnVeluno: { _persist, travelCostTopic }, settings }: RootState) {
  return { pingel, mijnVeluno: { _persist, travelCostTopic }, isLanguageKnown: settings._persist.rehydrated };
}

/** Before that, a run would take away the topics that the stored state asks for. */
export function isRestored({ pingel, mijnVeluno, isLanguageKnown }: TopicState): boolean {
  if (!pingel._persist.rehydrated) Log.verbose('Pingel state not hydrated');
  else if (!mijnVeluno._persist.rehydrated) Log.verbose('MijnVeluno state not hydrated');
  return pingel._persist.rehydrated && mijnVeluno._persist.rehydrated && isLanguageKnown;
}

function languageTopicName(language: string): string {
  return `language_${language}`;
}

/** The push server sends to these same names. */
export function getDesiredTopics({ pingel, mijnVeluno }: TopicState, language: string): string[] {
  const routeAlerts = [
    ...pingel.days.map((day) => `day_${day}`),
    ...pingel.timeslots.map((timeslot) => `time_${timeslot}`),
    ...pingel.lines.map((line) => `line_${line}`),
    languageTopicName(language),
  ];
  return [
    ...(pingel.notify ? routeAlerts : []),
    ...(mijnVeluno.travelCostTopic ? [mijnVeluno.travelCostTopic] : []),
    ...(pingel.testTopic ? ['test_notifications'] : []),
  ];
}
