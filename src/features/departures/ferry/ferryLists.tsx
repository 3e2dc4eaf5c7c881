/*
 * Loads the ferry stops and the ferry lines and draws each as a list of choices. Both hand their
 * query to a shared view, along with a message for an empty result and a function that draws the
 * data. The selection and the handler come from the parent, so the lists keep no state of their
 * own.
 */
import { QueryView } from '@/design-system/query-view/QueryView';
import { i18n } from '@/localisation/v2/i18n';
import { useFerryLinesQuery, useFerryStopsQuery } from '../public/ferry/ferryQueries';
import type { FerryLine, FerryStop } from '../public/ferry/ferryStore';
import { FerryChoice } from './FerryChoice';

interface StopListProps {
  selectedStop: FerryStop | null;
  selectStop(stop: FerryStop): void;
}

/**
 * Stops are compared by code, because the selected stop and the one from the query may be
 * different objects. Without a selected stop nothing is marked.
 */
export function FerryStopList({ selectedStop, selectStop }: StopListProps) {
  return (
    <QueryView
      query={useFerryStopsQuery()}
      nothing={{ message: i18n.departures.searchedStopsError.noStopsFoundError.message }}
    >
      {(stops) =>
        stops.map((stop) => (
          <FerryChoice
            key={stop.stopCode}
            text={stop.stopName}
            isChosen={stop.stopCode === selectedStop?.stopCode}
            onPress={() => selectStop(stop)}
            testID={`set-departure-point-${stop.stopName}`}
          />
        ))
      }
    </QueryView>
  );
}

interface LinesListProps {
  selectedLine: FerryLine | null;
  selectLine(line: FerryLine): void;
}

export function FerryLinesList({ selectedLine, selectLine }: LinesListProps) {
  // Gives an array for each line, with one choice per direction; flatMap joins these into a single
  // list.
  const drawLine = (line: FerryLine['line']) =>
    line.directionsInformation.map(({ direction, departure, destination }) => {
      // A choice is stored as a line with its direction, so an entry without a direction can't be
      // offered.
      if (!direction) return null;
      // The rows of all lines end up as siblings, so the key needs both the line number and the
      // direction to be unique.
      const id = `set-ferry-line-${line.linePlanningNumber}-${direction}`;
      // Can be true only if a line is selected, which is why the direction may be read below
      // without a null check. Both must match: the opposite direction of the chosen line stays
      // unmarked.
      const isChosenLine = line.linePlanningNumber === selectedLine?.line.linePlanningNumber;
      return (
        <FerryChoice
          key={id}
          lineNumber={line.linePublicName}
          text={`${departure} - ${destination}`}
          isChosen={isChosenLine && direction === selectedLine.direction}
          onPress={() => selectLine({ line, direction })}
          testID={id}
        />
      );
    });
  return (
    <QueryView
      query={useFerryLinesQuery()}
      nothing={{ message: i18n.departures.searchedStopsError.noStopsFoundError.message }}
    >
      {(lines) => lines.flatMap(drawLine)}
    </QueryView>
  );
}
