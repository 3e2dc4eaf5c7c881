import type { CalendarEvent } from './CalendarEvent';

const bytesPerLine = 75;

/** The event as a file of RFC 5545. */
export function writeICalendar(event: CalendarEvent, id: string, now: Date): string {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Veluno//Traveller app//EN',
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${writeMoment(now.toISOString())}`,
    `DTSTART:${writeMoment(event.startDate)}`,
    `DTEND:${writeMoment(event.endDate)}`,
    `SUMMARY:${writeText(event.title)}`,
    `LOCATION:${writeText(event.location)}`,
    `DESCRIPTION:${writeText(event.notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines.map((line) => `${fold(line)}\r\n`).join('');
}

function writeMoment(isoMoment: string): string {
  return isoMoment.replace(/[-:]|\.\d+/g, '');
}

function writeText(text: string): string {
  return text.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');
}

/** Breaks a long line between two characters; what follows begins with a blank. */
function fold(line: string): string {
  const encoder = new TextEncoder();
  const pieces = [''];
  for (const character of line) {
    if (encoder.encode(pieces.at(-1) + character).length > bytesPerLine) pieces.push(' ');
    pieces[pieces.length - 1] += character;
  }
  return pieces.join('\r\n');
}
