export interface CalendarEvent {
  title: string;
  /** In UTC, as in "2026-04-10T06:15:00.000Z". */
  startDate: string;
  endDate: string;
  location: string;
  notes: string;
}
