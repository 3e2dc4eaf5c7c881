import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import { operatingSystem } from '../operating-system/operatingSystem';
import type { CalendarEvent } from './CalendarEvent';

/** Opens the calendar's own dialog with the event filled in, and ends when that has gone. */
export async function addToCalendar(event: CalendarEvent): Promise<void> {
  const needsPermission = operatingSystem() === 'ios' && Number.parseInt(String(Platform.Version), 10) < 17;
  if (needsPermission && !(await requestCalendarPermissionsAsync()).granted) return;
  await createEventInCalendarAsync(event);
}
