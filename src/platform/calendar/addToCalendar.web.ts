import { uuidV4 } from '../random/uuidV4';
import type * as Phone from './addToCalendar';
import { writeICalendar } from './writeICalendar';

/** Downloads a file that every calendar opens. */
export const addToCalendar: typeof Phone.addToCalendar = async (event) => {
  const link = document.createElement('a');
  link.href = `data:text/calendar;charset=utf-8,${encodeURIComponent(writeICalendar(event, uuidV4(), new Date()))}`;
  link.download = `${event.title}.ics`;
  link.click();
};
