import { Log } from '@/app/log/Log';
import type { RootState } from '@/app/store/RootState';

/** The part of the state that the push topics follow. */
export type TopicState = ReturnType<typeof selectTopicState>;

export function selectTopicState({ pingel }: RootState) {
  return { pingel };
}

export function isRestored({ pingel }: TopicState): boolean {
  if (!pingel._persist.rehydrated) Log.verbose('Pingel state not hydrated');
  return pingel._persist.rehydrated;
}

export function languageTopicName(language: string): string {
  return `language_${language}`;
}

/** The push server sends to these same names. */
export function getDesiredTopics({ pingel }: TopicState, language: string): string[] {
  const routeAlerts = [
    ...pingel.days.map((day) => `day_${day}`),
    ...pingel.timeslots.map((timeslot) => `time_${timeslot}`),
    ...pingel.lines.map((line) => `line_${line}`),
    languageTopicName(language),
  ];
  return [...(pingel.notify ? routeAlerts : []), ...(pingel.testTopic ? ['test_notifications'] : [])];
}
