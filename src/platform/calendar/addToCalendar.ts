import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import { operatingSystem } from '../operating-system/operatingSystem';
import type { CalendarEvent } from './CalendarEvent';

/**
 * iOS answers as its dialog begins to slide away, and tells nothing of the end. A modal under it that is closed in
 * that time stays on the screen for good, and takes every touch.
 */
const slidingAwayMillis = 700;

/** Opens the calendar's own dialog with the event filled in, and ends when that has gone. */
export async function addToCalendar(event: CalendarEvent): Promise<void> {
  const isIos = operatingSystem() === 'ios';
  const needsPermission = isIos && Number.parseInt(String(Platform.Version), 10) < 17;
  if (needsPermission && !(await requestCalendarPermissionsAsync()).granted) return;
  await createEventInCalendarAsync(event);
  if (isIos) await new Promise((resolve) => setTimeout(resolve, slidingAwayMillis));
}
