import { getCalendars } from 'expo-localization';

/** The device's time zone as it is set by now, such as "Europe/Brussels". The engine's own dates keep that of the start. */
export function timeZone(): string {
  return getCalendars()[0].timeZone ?? '';
}
