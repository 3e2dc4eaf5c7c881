import ICAL from 'ical.js';
import { writeICalendar } from './writeICalendar';

test('another program reads the event as it was given, whatever its texts hold', () => {
  const event = {
    title: 'Veluno - Reisdetails',
    startDate: '2026-03-02T11:15:00.000Z',
    endDate: '2026-03-02T12:05:00.000Z',
    location: 'Café; Kade 1, achter\\om\nEND:VEVENT',
    notes: `${'Kade ➔ Plein 🚋 '.repeat(20)}\n\nVertrek: 12:15`,
  };
  const file = writeICalendar(event, 'id', new Date());

  const read = new ICAL.Event(new ICAL.Component(ICAL.parse(file)).getFirstSubcomponent('vevent')!);
  expect({
    title: read.summary,
    startDate: read.startDate.toJSDate().toISOString(),
    endDate: read.endDate.toJSDate().toISOString(),
    location: read.location,
    notes: read.description,
  }).toEqual(event);
  expect(Math.max(...file.split('\r\n').map((line) => Buffer.byteLength(line)))).toBeLessThanOrEqual(75);
});
