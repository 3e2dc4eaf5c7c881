/*
 * Runs matchLines on typed texts against a small fixed set of lines and compares the result,
 * flattened to one string such as "Tram 5; Bus 15".
 */
import type { GroupedLines, TimeTableLine } from '@/app/travel-information/line';
import { matchLines } from './matchLines';

/**
 * The lines carry only a public name, the one field matchLines reads; the casts cover the rest.
 */
const groups = Object.entries({ Tram: ['1', '5', '21'], Bus: ['15', 'N31'], Ferry: ['V1', 'V9'] }).map(
  ([transportType, names]) => ({
    transportType,
    lines: names.map((linePublicName) => ({ linePublicName }) as TimeTableLine),
  }),
) as GroupedLines[];

test.each([
  ['tram 1', 'Tram 1,21'],
  ['5', 'Tram 5; Bus 15'],
  ['Lijn5', 'Tram 5; Bus 15'],
  ['N31', 'Bus N31'],
  ['n 31', 'Bus N31'],
  ['Bus N31', 'Bus N31'],
  ['veerpont 1', 'Ferry V1'],
  ['V9', 'Ferry V9'],
  ['Veer V9', 'Ferry V9'],
  ['9xyz', 'Ferry V9'],
  ['xyz 9', ''],
  ['de tram 5', ''],
  ['-5', ''],
  ['metro 5', ''],
  ['Centraal', ''],
])('"%s" finds "%s"', (text, expected) => {
  // An array in a template joins with bare commas, hence "1,21" without a space.
  const found = Object.entries(matchLines(text, groups)).map(
    ([type, lines]) => `${type} ${lines.map(({ linePublicName }) => linePublicName)}`,
  );
  expect(found.join('; ')).toBe(expected);
});
