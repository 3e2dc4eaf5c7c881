/*
 * Gives an operator's lines in a fixed order. It takes what TimeTableAPI fetched, drops the lines
 * of other data owners and sorts the rest; failures of the fetch pass through to the caller.
 */
import { compareNumbers } from '@/app/lists/comparators';
import { Service } from '@/app/registry/Injector';
import type { Line } from './Line';
import { TimeTableAPI } from './TimeTableAPI';

@Service(TimeTableAPI)
export class TimeTableServiceV1 {
  constructor(private readonly api: TimeTableAPI) {}

  /** The operator's own lines, by their first mode and then by number. */
  async getAllLines(dataOwnerCode: string): Promise<Line[]> {
    const lines = await this.api.getAllLines(dataOwnerCode);
    // The filter makes a new array, so the sort, which works in place, leaves the fetched one
    // alone.
    return lines.filter((line) => line.dataOwnerCode === dataOwnerCode).sort(compareLines);
  }
}

function compareLines(a: Line, b: Line): number {
  // The number only decides between lines with the same first mode, which is there for each line
  // because the list of modes is never empty.
  return a.modesOfTransport[0].localeCompare(b.modesOfTransport[0]) || compareNumbers(numberOf(a), numberOf(b));
}

/** 32 for night line N32. */
function numberOf({ lineName }: Line): number {
  return Number.parseInt(lineName.replace(/\D/g, ''), 10);
}
